namespace Corvane.Engine;

/// <summary>The pictures that sprites are made of. The renderer computes them; there are no image files.</summary>
public enum SpriteShape { Soft, Disc, Ring, Square, Spark, Smoke, Star, Arrow, Cross, Sector, Arc, Streak }
