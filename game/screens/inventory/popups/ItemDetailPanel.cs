/// <summary>The panel of the view that shows one item.</summary>
public sealed class ItemDetailPanel : UIPanel;
