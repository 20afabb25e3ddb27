namespace Corvane.Engine;

/// <summary>A field or property that data can fill.</summary>
sealed record Member(string Name, Type Type, bool IsRequired, Action<object, object?> Set);
