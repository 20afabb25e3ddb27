namespace Corvane.Engine;

/// <summary>The hooks that a class of component really has, so that empty ones are never called.</summary>
[Flags]
enum HookKinds
{
    None = 0,
    Frame = 1,
    LateFrame = 2,
    Step = 4,
    Start = 8,
    AnimationMove = 16,
    Contact = 32,
    Visibility = 64,
    Touch = 128,
    Drag = 256,
}
