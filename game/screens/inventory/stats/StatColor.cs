/// <summary>What a difference means for the player.</summary>
public enum StatColor { None, Positive, Negative, Neutral }
