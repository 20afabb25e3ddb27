namespace Corvane.Engine;

/// <summary>Where particles begin: at one point, within a ball, on a level disc, or along its rim.</summary>
public enum EmitFrom { Point, Ball, Disc, Rim }
