/*
 * Registers the services, configures Kestrel and lays out the request pipeline, then returns the
 * application without starting it. The game's services are singletons, so all requests share them.
 * If EndsWhenAloneFor is set, a Company counts connections and stops the application once nobody
 * is left; otherwise it runs until something else stops it.
 */
using Corvane.Server.Contract;
using Microsoft.AspNetCore.SignalR;

namespace Corvane.Server;

/// <summary>Puts the game's server together. The program runs it as a process of its own; tests run it inside theirs.</summary>
public static class GameServer
{
    public static WebApplication Build(ServerSettings settings)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        // Why the server does not start is said once, by the program.
        builder.Logging.AddFilter("Microsoft.Extensions.Hosting.Internal.Host", LogLevel.None);
        builder.Services.AddSingleton(settings);
        builder.Services.AddSingleton(settings.Clock);
        builder.Services.AddRequestLimits(settings);
        AddGame(builder.Services, new GameContent(settings.ContentFolder));
        Realtime.AddServices(builder.Services);
        builder.Services.AddSingleton<BanWatch>();
        // Applies to the calls of every hub, and uses the singleton registered above.
        builder.Services.Configure<HubOptions>(options => options.AddFilter<BanWatch>());

        var company = settings.EndsWhenAloneFor is { } patience ? new Company(patience, settings.Clock) : null;
        // The host takes the last registered IHostLifetime, so this replaces the default one,
        // which would stop the server on Ctrl+C.
        if (company is not null)
            builder.Services.AddSingleton(company).AddSingleton<IHostLifetime, CompanionLifetime>();
        builder.WebHost.UseUrls(settings.Address);
        builder.WebHost.ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = RequestLimits.LargestBody;
            if (company is null)
                return;
            // Kestrel would otherwise close a quiet connection much sooner, and Company would take
            // its player for gone.
            kestrel.Limits.KeepAliveTimeout = Company.Silence;
            // Wraps each connection, so that Company counts it from its opening to its end, even
            // if it fails.
            kestrel.ConfigureEndpointDefaults(endpoint => endpoint.Use(company.Accompany));
        });

        var app = builder.Build();
        // Stands before the ban check, so a request over the limit is refused without looking up
        // its player.
        app.UseRateLimiter();
        app.Services.GetRequiredService<RequestTable>().Map(app);
        app.UseWhen(http => http.Request.Path.StartsWithSegments("/realtime"), branch => branch.Use(RefuseBanned));
        Realtime.Map(app);
        // The wait begins here with no connections, so a server that nobody ever joins ends as
        // well.
        company?.Watch(app.Lifetime);
        // The database is opened here at the latest, so a failure to open it comes out of Build.
        app.Services.GetRequiredService<Database>().Lost += app.Lifetime.StopApplication;
        // Singletons are created when first asked for; this call is made only to create it.
        app.Services.GetRequiredService<DailyCopy>();
        return app;
    }

    /// <summary>A ticket from before a ban still names its player.</summary>
    static Task RefuseBanned(HttpContext http, RequestDelegate next)
    {
        var player = RequestPipeline.FindPlayer(http, http.RequestServices.GetRequiredService<Tickets>());
        // A request that names no player goes on to the next step.
        return player is not null && http.RequestServices.GetRequiredService<Accounts>().IsBarred(player)
            ? RequestPipeline.Refuse(http, new RequestError(ErrorCode.AccountBanned, "This account is banned."))
            : next(http);
    }

    static void AddGame(IServiceCollection services, GameContent content)
    {
        services.AddSingleton(content);
        services.AddSingleton(content.Catalog);
        // Created by the container, and therefore also disposed with it.
        services.AddSingleton(provider => DataFile.Open(provider.GetRequiredService<ServerSettings>().DataFolder));
        services.AddSingleton<DailyCopy>();
        services.AddSingleton<Tickets>();
        services.AddSingleton<Accounts>();
        services.AddSingleton<PlayerItems>();
        services.AddSingleton<Crafting>();
        services.AddSingleton<Exchanges>();
        services.AddSingleton<LootBots>();
        services.AddSingleton<Purchases>();
        services.AddSingleton<Leaderboards>();
        services.AddSingleton<Seasons>();
        services.AddSingleton<SeasonPrizes>();
        services.AddSingleton<Calls>();
        services.AddSingleton<FunctionTable>();
        services.AddSingleton<FunctionRunner>();
        services.AddSingleton<RequestPipeline>();
        services.AddSingleton<RequestTable>();
    }
}
