/*
 * Starts the app anew with a content folder inside the test's data folder, so that a test first
 * puts its files there with Write and then reads them with Load.
 */
namespace Corvane.Engine.Tests;

/// <summary>A test with a content folder of its own.</summary>
public abstract class ContentTest : HeadlessTest
{
    protected ContentTest() => App.Start(App.Options with { ContentFolder = Path.Combine(DataFolder, "content") });

    protected static void Write(string file, string text)
    {
        var path = Path.Combine(App.Options.ContentFolder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    protected static void Load() => App.Load(typeof(ContentTest).Assembly);
}
