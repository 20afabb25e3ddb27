namespace Corvane.Engine;

/// <summary>A field or property that data can fill.</summary>
sealed record Member(string Name, Type Type, bool IsRequired, bool IsWording, Action<object, object?> Set);
