using System.Reflection;
using Corvane.Engine.Desktop;
using Corvane.Pictures;

// Draws every sheet, or those whose names begin with one of the arguments, into out/ beside this file's project.
var folder = Path.Combine(FindProject(), "out");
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
    App.Start(new AppOptions { Seed = 1 });
    App.Templates.Collect(typeof(App).Assembly);
    App.Templates.Collect(Assembly.Load("Corvane"));
    var number = 0;
    foreach (var picture in sheet.Draw())
    {
        using var drawn = picture;
        drawn.Save(Path.Combine(folder, $"{sheet.Name}{++number}.png"));
    }
    Console.WriteLine($"{sheet.Name}: {number}");
}

IEnumerable<Sheet> FindSheets() =>
    from type in Assembly.GetExecutingAssembly().GetTypes()
    where type.IsSubclassOf(typeof(Sheet)) && !type.IsAbstract && (args.Length == 0 || args.Any(type.Name.StartsWith))
    orderby type.Name
    select (Sheet)Activator.CreateInstance(type)!;

static string FindProject()
{
    var folder = new DirectoryInfo(AppContext.BaseDirectory);
    while (folder is not null && folder.GetFiles("*.csproj").Length == 0) folder = folder.Parent;
    return folder?.FullName ?? Environment.CurrentDirectory;
}
