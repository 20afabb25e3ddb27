/*
 * Puts trouble between client and server by turns: Live counts down the play time and switches
 * between peace and one drawn trouble, while Meet handles each request by the trouble of that
 * moment. Both share the volatile kind, which Live writes and requests read on whatever thread
 * serves them. Begin does what happens once, at the start of a trouble.
 */
using System.Collections.Concurrent;
using Microsoft.AspNetCore.Http;

namespace Corvane.Benchmark;

/// <summary>What comes between a player and the server, at any moment: the line is lost, answers are, the server starts anew, the season ends.</summary>
sealed class Trouble(Random dice)
{
    /// <summary>
    /// None must stay first: Live casts a draw of 1 to 4, so a new trouble never comes out as None.
    /// </summary>
    enum Kind { None, LostLine, LostAnswers, NewServer, SeasonEnd }

    const float MostSecondsOfPeace = 60, MostSeconds = 12, SecondsBeforeSeasonEnd = 5;

    readonly ConcurrentDictionary<HttpContext, bool> links = [];
    volatile Kind kind;
    float left = MostSecondsOfPeace;

    public int Count { get; private set; }

    /// <summary>On its way to the server and back.</summary>
    public async Task Meet(HttpContext http, RequestDelegate next)
    {
        if (kind == Kind.LostLine)
        {
            http.Abort();
            return;
        }
        if (http.Request.Path.StartsWithSegments("/realtime")) await KeepLink(http, next);
        else if (kind == Kind.LostAnswers && http.TraceIdentifier.GetHashCode() % 3 == 0) await LoseAnswer(http, next);
        else await next(http);
    }

    async Task KeepLink(HttpContext http, RequestDelegate next)
    {
        // Meet refuses only new requests, so links that are already open are kept here for Begin
        // to abort.
        links[http] = true;
        try
        {
            await next(http);
        }
        finally
        {
            links.TryRemove(http, out _);
        }
    }

    static async Task LoseAnswer(HttpContext http, RequestDelegate next)
    {
        // The server still handles the request; only its answer vanishes.
        http.Response.Body = Stream.Null;
        await next(http);
        http.Abort();
    }

    /// <summary>The answer is what begins now, if anything does.</summary>
    public string? Live(float seconds, LocalGame game)
    {
        left -= seconds;
        if (left > 0) return null;
        if (kind != Kind.None)
        {
            (kind, left) = (Kind.None, dice.NextSingle() * MostSecondsOfPeace);
            return null;
        }
        Count++;
        (kind, left) = ((Kind)dice.Next(1, 5), dice.NextSingle() * MostSeconds);
        Begin(game);
        return $"{kind} for {left:0.0} s";
    }

    /// <summary>
    /// With a season end 100 s away this runs one frame of 95 s; with less than 5 s to go, a frame
    /// of 0 s.
    /// </summary>
    void Begin(LocalGame game)
    {
        if (kind == Kind.LostLine)
            foreach (var link in links.Keys) link.Abort();
        else if (kind == Kind.NewServer)
            game.RestartServer();
        else if (kind == Kind.SeasonEnd && PlayfabManager.Instance.OrNone()?.NextSeasonReset is { } end)
            App.RunFrame(MathF.Max(0, (float)(end - App.Time.Utc).TotalSeconds - SecondsBeforeSeasonEnd));
    }
}
