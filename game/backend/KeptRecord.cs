namespace Corvane;

/// <summary>What a static manager keeps for the player, and the slot that saves it. A program that starts anew begins with a fresh record.</summary>
sealed class KeptRecord<T>(Func<Dictionary<string, string>> write) where T : class, new()
{
    Definitions? program;
    T data = new();
    SaveSlot slot = new(write);

    public T Data
    {
        get
        {
            Begin();
            return data;
        }
        set
        {
            Begin();
            data = value;
        }
    }

    public SaveSlot Slot
    {
        get
        {
            Begin();
            return slot;
        }
    }

    void Begin()
    {
        if (program != App.Definitions) (program, data, slot) = (App.Definitions, new(), new(write));
    }
}
