/// <summary>How a prize is granted: as a catalogue item, a currency, a rolled item, a material.</summary>
public enum ServerObjectType { ITEM, VIRTUAL_CURRENCY, LOOT_ITEM, CRAFTING_ITEM, PET, ARTIFACT }
