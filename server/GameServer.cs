namespace Corvane.Server;

/// <summary>Puts the game's server together. The program runs it as a process of its own; tests run it inside theirs.</summary>
public static class GameServer
{
    public static WebApplication Build(ServerSettings settings)
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.SetMinimumLevel(LogLevel.Warning);
        builder.Services.AddSingleton(settings);
        builder.Services.AddSingleton(settings.Clock);
        builder.Services.AddRequestLimits(settings);
        AddGame(builder.Services, new GameContent(settings.ContentFolder));

        var company = settings.EndsWhenAloneFor is { } patience ? new Company(patience, settings.Clock) : null;
        builder.WebHost.UseUrls(settings.Address);
        builder.WebHost.ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = RequestLimits.LargestBody;
            if (company is null)
                return;
            kestrel.Limits.KeepAliveTimeout = Company.Silence;
            kestrel.ConfigureEndpointDefaults(endpoint => endpoint.Use(company.Accompany));
        });

        var app = builder.Build();
        app.UseRateLimiter();
        app.Services.GetRequiredService<RequestTable>().Map(app);
        company?.Watch(app.Lifetime);
        return app;
    }

    static void AddGame(IServiceCollection services, GameContent content)
    {
        services.AddSingleton(content);
        services.AddSingleton(content.Catalog);
        services.AddSingleton(provider => new Database(provider.GetRequiredService<ServerSettings>().DataFolder));
        services.AddSingleton<Tickets>();
        services.AddSingleton<Accounts>();
        services.AddSingleton<PlayerItems>();
        services.AddSingleton<Crafting>();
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
