using System.Reflection;
using Corvane.Engine.Desktop;
using Corvane.Pictures;

// Draws pictures into out/ beside this file's project: all, or those that the arguments name by the beginning of a sheet's name or a picture's.
//   dotnet run -c Release --project tests/pictures                                    everything
//   dotnet run -c Release --project tests/pictures -- Enemy Bestiary                  some sheets
//   dotnet run -c Release --project tests/pictures -- EveryView-stashView-16x9        one picture
//   dotnet run -c Release --project tests/pictures -- --language de EveryView         in German, into out/de/
var language = "en";
if (args is ["--language", var chosen, .. var sheets]) (language, args) = (chosen, sheets);
var folder = Path.Combine(FindProject(), "out", language == "en" ? "" : language);
Directory.CreateDirectory(folder);
var failures = 0;
Log.Written += (line, isError) =>
{
    if (isError) failures++;
    Console.WriteLine(line);
};
Window.Open(64, 64, "Pictures", isHidden: true);
foreach (var sheet in FindSheets())
{
    try { Draw(sheet); }
    catch (Exception e)
    {
        failures++;
        Console.WriteLine($"{sheet.Name}: {e}");
    }
}
Window.Close();
Console.WriteLine(failures == 0 ? "All pictures drawn" : $"{failures} errors while drawing pictures");
return failures == 0 ? 0 : 1;

void Draw(Sheet sheet)
{
    App.Start(new AppOptions { Seed = 1, Language = language });
    App.Templates.Collect(typeof(App).Assembly);
    App.Templates.Collect(Assembly.Load("Corvane"));
    var number = 0;
    var saved = Task.CompletedTask;
    foreach (var picture in sheet.Draw())
    {
        using var drawn = picture;
        var (file, isWanted) = sheet.Finish();
        if (!isWanted) continue;
        saved.GetAwaiter().GetResult();
        saved = drawn.Save(Path.Combine(folder, $"{file}.png"));
        number++;
    }
    saved.GetAwaiter().GetResult();
    Console.WriteLine($"{sheet.Name}: {number}");
}

IEnumerable<Sheet> FindSheets()
{
    foreach (var type in Assembly.GetExecutingAssembly().GetTypes().Where(type => type.IsSubclassOf(typeof(Sheet)) && !type.IsAbstract)
        .OrderBy(type => type.Name))
    {
        var sheet = (Sheet)Activator.CreateInstance(type)!;
        var isWhole = args.Length == 0 || args.Any(sheet.Name.StartsWith);
        if (!isWhole) sheet.Wanted = [.. args.Where(arg => arg.StartsWith($"{sheet.Name}-"))];
        if (isWhole || sheet.Wanted.Length > 0) yield return sheet;
    }
}

static string FindProject()
{
    var folder = new DirectoryInfo(AppContext.BaseDirectory);
    while (folder is not null && folder.GetFiles("*.csproj").Length == 0) folder = folder.Parent;
    return folder?.FullName ?? Environment.CurrentDirectory;
}
