/// <summary>Where an owned item is. Its names are saved. Both none and unidentified are in the bag; what is unidentified cannot be worn yet.</summary>
public enum ItemState { none, equipped, unidentified, stashed }
