namespace Corvane.Engine;

/// <summary>How much work goes into a picture.</summary>
public enum PictureQuality { Low, Medium, High }
