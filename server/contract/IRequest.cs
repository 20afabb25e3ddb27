namespace Corvane.Server.Contract;

/// <summary>A plain request to the server and, by its type argument, what comes back. The name of its type is its path.</summary>
public interface IRequest<TAnswer>;
