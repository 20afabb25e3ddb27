namespace Corvane;

public enum modalViewName { none, npcDialog }
