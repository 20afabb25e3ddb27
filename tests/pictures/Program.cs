using Corvane.Engine.Desktop;
using Corvane.Pictures;

Window.Open(64, 64, "Pictures", isHidden: true);
var list = new DrawList();
list.Add(Shapes.Floor, Matrix4x4.CreateScale(80), new Surface(Color.Hex("#B9C9DE")));
list.Add(Shapes.Box, Matrix4x4.CreateScale(3) * Matrix4x4.CreateTranslation(0, 3, 0), new Surface(Color.Hex("#FF9F43")) { OutlineWidth = 0.1f });
list.Add(Shapes.Ball, Matrix4x4.CreateScale(3) * Matrix4x4.CreateTranslation(10, 3, 0), new Surface(Color.Hex("#FF4D5E")) { OutlineWidth = 0.1f });
list.Add(Shapes.Box, Matrix4x4.CreateScale(1) * Matrix4x4.CreateTranslation(0, 1, 10), new Surface(Color.Hex("#3FA9FF")) { OutlineWidth = 0.1f });
var view = new View { Rotation = Turn.Euler(48, 0, 0) };
view.Position = -view.Forward * 62;
using var picture = new Picture(1280, 720);
picture.Draw(list, view, new Atmosphere());
picture.Write("x right: red, z up: blue", 20, 20);
Directory.CreateDirectory("tests/pictures/out");
picture.Save("tests/pictures/out/first.png");
Window.Close();
