/// <summary>What somebody says, line by line, in the player's language.</summary>
public sealed class NPCDialogArgs(string npcName, string[] messages)
{
    public readonly string npcName = npcName;
    public readonly string[] messages = messages;
}
