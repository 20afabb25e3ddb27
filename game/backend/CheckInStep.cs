/// <summary>One step of the check-in. A step that others build on stops the check-in when it has failed; after any other the next one runs.</summary>
public sealed record CheckInStep(string Name, IEnumerator<Wait> Work, Func<bool>? HasSucceeded = null);
