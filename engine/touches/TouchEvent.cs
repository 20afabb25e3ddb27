namespace Corvane.Engine;

/// <summary>What a finger tells an element.</summary>
enum TouchEvent { Down, Up, Click, Drag, DragEnd, Enter, Exit }
