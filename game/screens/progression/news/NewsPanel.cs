using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>What the makers of the game have to tell. It opens by itself after the login when there is something.</summary>
public sealed class NewsPanel : UIPanel
{
    static readonly ViewPart Part = new(() => new NewsPanel().Build(), viewName.newsView) { IsWelcome = () => PlayfabManager.Instance.OrNone()?.newsResult is { Count: > 0 } };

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

    SceneObject Build() => Screens.Full(viewName.newsView, this, nothing, Parts.Scroll(contentTransform));

    SceneObject Make(NewsItem item)
    {
        var module = new NewsModule();
        module.Setup(item);
        moduleList.Add(module);
        return module.Build();
    }
}
