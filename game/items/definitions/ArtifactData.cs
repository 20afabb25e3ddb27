/// <summary>An artifact: it gives its bearer attributes, more of them at higher ranks.</summary>
public class ArtifactData : ItemData;
