using Corvane.Engine.Desktop;

App.Start(new AppOptions { HasWindow = true });
App.Load(typeof(HeroUnit).Assembly);
App.Scenes.Load("Playground");
Window.Open(1280, 720, "Corvane");
Window.Run();
