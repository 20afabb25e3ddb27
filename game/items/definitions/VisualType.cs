/// <summary>How the interface shows a definition: by its icon or by its model.</summary>
public enum VisualType { SPRITE, MODEL }
