namespace Corvane.Engine;

/// <summary>A value of a <see cref="Blackboard"/>, whatever its type.</summary>
interface IVariable
{
    /// <summary>Remembers the value as the one that each start begins with.</summary>
    void Keep();

    void Reset();
}
