using Corvane.Engine.Desktop;

App.Start(new AppOptions { HasWindow = true });
WorldLayers.Define();
App.Load(typeof(HeroUnit).Assembly);
App.Scenes.Load("Playground");
Window.Open(1280, 720, "Corvane");
Window.Run();
