/*
 * Plays the part of a game client against a running server. LogIn gives a player an HttpClient,
 * exchanges the device for an id and a ticket, and puts the ticket into the client's default
 * headers, so that later requests carry it. The other calls build on Send, save SendText, which
 * posts raw text and hands back the bare status.
 */
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Text.Json;
using Corvane.Server.Contract;

namespace Corvane.Server.Tests;

/// <summary>A player as the server sees one: somebody who sends requests with a ticket.</summary>
public sealed class Player(HttpClient http, string device) : IDisposable
{
    public string Device => device;

    public string Id { get; private set; } = "";

    public static async Task<Player> LogIn(string address, string device)
    {
        var player = new Player(new HttpClient { BaseAddress = new Uri(address) }, device);
        var login = await player.Send(new LogIn(device, true));
        player.Id = login.PlayerId;
        player.UseTicket(login.Ticket);
        return player;
    }

    public void UseTicket(string? ticket) =>
        http.DefaultRequestHeaders.Authorization = ticket is null ? null : new AuthenticationHeaderValue("Bearer", ticket);

    /// <summary>
    /// The name of the request's own type is the path it is posted to, so a BuyItem goes to
    /// "BuyItem" below the base address.
    /// </summary>
    public async Task<TAnswer> Send<TAnswer>(IRequest<TAnswer> request)
    {
        // As an object the request is serialized by its runtime type; as IRequest it would lose
        // what the interface does not declare.
        using var response = await http.PostAsJsonAsync(request.GetType().Name, (object)request, Wire.Json);
        if (response.IsSuccessStatusCode)
            return (await response.Content.ReadFromJsonAsync<TAnswer>(Wire.Json))!;
        var error = (await response.Content.ReadFromJsonAsync<RequestError>(Wire.Json))!;
        throw new RefusedException(error.Code, error.Message);
    }

    /// <summary>The error code with which a request is refused, or none.</summary>
    public async Task<int?> ErrorOf<TAnswer>(IRequest<TAnswer> request)
    {
        try
        {
            await Send(request);
            return null;
        }
        catch (RefusedException refused)
        {
            return refused.Code;
        }
    }

    /// <summary>
    /// A function that fails still gives an answer, with Error set; only a refused request throws.
    /// </summary>
    public Task<FunctionAnswer> Call(string function, object? parameters = null, string? callId = null) =>
        Send(new RunFunction { FunctionName = function, FunctionParameter = parameters, CallId = callId });

    public async Task<T> Call<T>(string function, object? parameters = null)
    {
        var answer = await Call(function, parameters);
        Assert.Null(answer.Error);
        return answer.FunctionResult!.Value.Deserialize<T>(Wire.Json)!;
    }

    /// <summary>Sends what no game would write. Gives the status of the answer and its text.</summary>
    public async Task<(int Status, string Text)> SendText(string request, string body)
    {
        using var response = await http.PostAsync(request, new StringContent(body));
        return ((int)response.StatusCode, await response.Content.ReadAsStringAsync());
    }

    public async Task<int> Balance(string currency) => (await Send(new ReadInventory())).Balances[currency];

    /// <summary>
    /// An item without a count of uses counts as one, and a player who owns none gets 0.
    /// </summary>
    public async Task<int> Uses(string itemId) =>
        (await Send(new ReadInventory())).Items.Where(item => item.ItemId == itemId).Sum(item => item.RemainingUses ?? 1);

    public void Dispose() => http.Dispose();
}
