/// <summary>
/// Marks the one canvas of the game, with all views on it. It lives on when another scene is loaded, and the canvas that comes with that scene goes.
/// </summary>
public sealed class MasterCanvas : Singleton<MasterCanvas>;
