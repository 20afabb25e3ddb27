namespace Corvane.Engine;

/// <summary>How strong the letters are. The names are those of the typeface's files.</summary>
public enum TypeWeight { Regular, Medium, SemiBold, Bold }
