/*
 * Turns each typed request into a POST route named after its request type. Map reads the JSON
 * body, runs the handler through InTurn and writes the result, and its catch clauses turn
 * exceptions into a RequestError that Refuse sends. Open hands the handler the request alone,
 * while Answer also needs a player from PlayerOf. Requests with a known player pass through the
 * shared Turns, one at a time for that player; the others run at once.
 */
using System.Text.Json;
using Corvane.Server.Contract;
using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Corvane.Server;

/// <summary>The way of every request: who calls is read from the ticket, the body is read and checked, and what goes wrong is answered as an error.</summary>
public sealed class RequestPipeline(Tickets tickets, Calls calls, ILogger<RequestPipeline> log)
{
    /// <summary>
    /// The space belongs to the prefix: cutting it from "Bearer abc" leaves "abc".
    /// </summary>
    const string TicketPrefix = "Bearer ";

    /// <summary>
    /// One instance serves all routes of this pipeline, so a player's requests wait for each other
    /// whatever their type.
    /// </summary>
    readonly Turns turns = new();

    public Calls Calls => calls;

    /// <summary>Maps a request that anybody may send.</summary>
    public void Open<TRequest, TAnswer>(IEndpointRouteBuilder routes, Func<TRequest, TAnswer> answer) where TRequest : IRequest<TAnswer> =>
        Map<TRequest, TAnswer>(routes, (_, request) => answer(request));

    /// <summary>Maps a request of a player who has logged in.</summary>
    public void Answer<TRequest, TAnswer>(IEndpointRouteBuilder routes, Func<string, TRequest, TAnswer> answer) where TRequest : IRequest<TAnswer> =>
        Map<TRequest, TAnswer>(routes, (http, request) => answer(PlayerOf(http), request));

    /// <summary>The player whose ticket came with a request, or nothing.</summary>
    public static string? FindPlayer(HttpContext http, Tickets tickets) =>
        http.Request.Headers.Authorization.ToString() is var header && header.StartsWith(TicketPrefix, StringComparison.Ordinal)
            ? tickets.PlayerOf(header[TicketPrefix.Length..]) : null;

    public static Task Refuse(HttpContext http, RequestError error)
    {
        // A code without a line of its own, such as InvalidRequest, becomes 400.
        http.Response.StatusCode = error.Code switch
        {
            ErrorCode.NotLoggedIn => StatusCodes.Status401Unauthorized,
            ErrorCode.AccountBanned => StatusCodes.Status403Forbidden,
            ErrorCode.TooManyRequests => StatusCodes.Status429TooManyRequests,
            ErrorCode.ServerFault => StatusCodes.Status500InternalServerError,
            ErrorCode.NothingSaved => StatusCodes.Status507InsufficientStorage,
            ErrorCode.DataLost => StatusCodes.Status503ServiceUnavailable,
            _ => StatusCodes.Status400BadRequest,
        };
        return http.Response.WriteAsJsonAsync(error, Wire.Json);
    }

    void Map<TRequest, TAnswer>(IEndpointRouteBuilder routes, Func<HttpContext, TRequest, TAnswer> answer) =>
        routes.MapPost(typeof(TRequest).Name, async http =>
        {
            try
            {
                // The body is read before a turn is taken, so a slow upload does not hold up the
                // player's other requests.
                var request = await JsonSerializer.DeserializeAsync<TRequest>(http.Request.Body, Wire.Json, http.RequestAborted);
                // A body that is just null deserializes without an error, so the throw makes it an
                // invalid request like broken JSON.
                var result = await InTurn(http, () => answer(http, request ?? throw new JsonException()));
                await http.Response.WriteAsJsonAsync(result, Wire.Json);
            }
            catch (RefusedException refused)
            {
                await Refuse(http, new RequestError(refused.Code, refused.Message));
            }
            catch (Exception wrong) when (wrong is JsonException or BadHttpRequestException)
            {
                await Refuse(http, new RequestError(ErrorCode.InvalidRequest, $"That is no {typeof(TRequest).Name} request."));
            }
            catch (DataLostException lost)
            {
                log.LogError("{Fault} It ends.", lost.Message);
                await Refuse(http, new RequestError(ErrorCode.DataLost, lost.Message));
            }
            catch (SqliteException full) when (full.SqliteErrorCode is SQLITE_FULL or SQLITE_IOERR or SQLITE_READONLY or SQLITE_CANTOPEN)
            {
                // Only the four SQLite codes in the filter count as storage trouble; another
                // SqliteException falls through to the last catch as a server fault.
                log.LogError("Nothing can be saved: {Fault}", full.Message);
                await Refuse(http, new RequestError(ErrorCode.NothingSaved, $"The server's disk takes nothing: {full.Message}"));
            }
            catch (Exception fault) when (!http.RequestAborted.IsCancellationRequested)
            {
                // The whole exception goes to the log, while the game gets a fixed text. Once the
                // client has gone, the filter is false and the exception leaves this handler, as
                // nobody is left to answer.
                log.LogError(fault, "{Request} failed", typeof(TRequest).Name);
                await Refuse(http, new RequestError(ErrorCode.ServerFault, "The server failed to do that."));
            }
        });

    /// <summary>Who waits for a turn may have lost the ticket when it comes, so that is looked at again.</summary>
    Task<T> InTurn<T>(HttpContext http, Func<T> work) =>
        FindPlayer(http, tickets) is { } player ? turns.Take(player, work) : Task.FromResult(work());

    string PlayerOf(HttpContext http) =>
        FindPlayer(http, tickets) ?? throw new RefusedException(ErrorCode.NotLoggedIn, "Log in first.");
}
