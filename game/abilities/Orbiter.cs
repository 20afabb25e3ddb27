/// <summary>Orbs that circle the hero and hurt whom they touch. Without gear that grants them there are none.</summary>
public sealed class Orbiter : Component;
