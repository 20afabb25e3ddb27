using Corvane.Engine.Desktop;

App.Start(new AppOptions { HasWindow = true });
App.Load(typeof(HeroUnit).Assembly);
WorldLayers.Define();
DataStore.Initialise();
App.Scenes.Load("Training");
Window.Open(1280, 720, "Corvane");
Window.Run();
