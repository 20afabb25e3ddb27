using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>What the makers of the game have to tell. It opens by itself after the login when there is something.</summary>
public sealed class NewsPanel : UIPanel
{
    const float ListHeight = 580;

    static readonly ViewPart Part = new(() => new NewsPanel().Build(), viewName.newsView)
        { IsWelcome = () => PlayfabManager.Instance.OrNone()?.newsResult is { Count: > 0 } };

    public readonly List<NewsModule> moduleList = [];

    readonly SceneObject contentTransform = Parts.Column(), nothing = Parts.Words("NoNews", color: Style.Quiet);

    /// <summary>Shows what came with the login. Without it nothing changes.</summary>
    public void ShowNews()
    {
        if (PlayfabManager.Instance.OrNone()?.newsResult is not { } news) return;
        moduleList.Clear();
        contentTransform.Fill(news, Make);
        nothing.IsActive = news.Count == 0;
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        ShowNews();
    }

    /// <summary>It lies over the base, and whatever key the player presses leads there.</summary>
    SceneObject Build()
    {
        var list = Parts.Scroll(contentTransform);
        (list.Get<Element>()!.Size, list.Get<Element>()!.Share) = (new(0, ListHeight), 0);
        var close = Parts.Back("Continue");
        close.Add(new KeyTouch { TakesAnyKey = true });
        return Screens.Box(this, 1280, Parts.Words(nameof(viewName.newsView), Style.Title, weight: TypeWeight.Bold), nothing, list, close);
    }

    SceneObject Make(NewsItem item)
    {
        var module = new NewsModule();
        module.Setup(item);
        moduleList.Add(module);
        return module.Build();
    }
}
