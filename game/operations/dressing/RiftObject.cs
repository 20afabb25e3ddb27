/// <summary>The base of what is put into the rooms of a run beside enemies and loot.</summary>
public abstract class RiftObject : Component;
