/// <summary>
/// Kinds of operation. NONE stands first, so a field that nobody sets holds it.
/// </summary>
public enum OperationType { NONE, REGULAR, END_GAME, INFINITE }
