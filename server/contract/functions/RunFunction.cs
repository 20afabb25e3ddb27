namespace Corvane.Server.Contract;

/// <summary>Calls a server function by its name. The members of the parameter object are its JSON keys.</summary>
public sealed class RunFunction : IRequest<FunctionAnswer>
{
    public RevisionOption RevisionSelection { get; set; }
    public int? SpecificRevision { get; set; }
    public bool GenerateEvents { get; set; }
    public string FunctionName { get; set; } = "";
    public object? FunctionParameter { get; set; }

    /// <summary>Names this one call. Sent again under the same name, it is answered as before and changes nothing twice.</summary>
    public string? CallId { get; set; }
}
