namespace Corvane;

/// <summary>
/// A component whose state the others in the room observe. The owner's copy writes it, every other copy reads the same values in the same order.
/// </summary>
public interface IStreamed
{
    void Write(BinaryWriter state);
    void Read(BinaryReader state);
}
