/*
 * Checks that preferences reach the disk at once and outlive damaged files, full disks and other
 * cultures. Values are set through App.Preferences or an instance of the test's own, and then read
 * back through a new instance on the same folder. Several tests put a broken or blocking file in
 * the way first, so the order of file and first access matters.
 */
using System.Globalization;

namespace Corvane.Engine.Tests;

public class PreferencesTest : HeadlessTest
{
    /// <summary>
    /// Makes a new instance at each use, so what it returns comes from the disk and not from the
    /// memory of the one that wrote it.
    /// </summary>
    Preferences Reopened => new(DataFolder);

    [Fact]
    public void Values_are_on_the_disk_when_the_call_returns()
    {
        var preferences = App.Preferences;
        preferences.Set("name", "Ünal \"x\"\n");
        preferences.Set("count", -7);
        preferences.Set("volume", 0.1f);
        Assert.Equal(("Ünal \"x\"\n", -7, 0.1f), (Reopened.Text("name"), Reopened.Whole("count"), Reopened.Number("volume")));

        preferences.Delete("count");
        // A deleted value counts as missing, and the reader then gets the fallback of 5.
        Assert.Equal((false, true, 5), (Reopened.Has("count"), Reopened.Has("name"), Reopened.Whole("count", 5)));
        preferences.DeleteAll();
        Assert.False(Reopened.Has("name"));
    }

    [Fact]
    public void Numbers_do_not_depend_on_the_language_of_the_device()
    {
        var culture = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = new CultureInfo("de-DE");
        App.Preferences.Set("volume", 0.5f);
        // Written under German and read under the old culture, so a "0,5" in the file would come
        // to light.
        CultureInfo.CurrentCulture = culture;
        Assert.Equal(0.5f, Reopened.Number("volume"));
    }

    [Fact]
    public void A_write_that_was_cut_off_leaves_the_last_whole_file()
    {
        App.Preferences.Set("level", 3);
        // Stands for a write that stopped halfway: the leftover beside the real file must not be
        // read in its place.
        File.WriteAllText(Path.Combine(DataFolder, "preferences.json.new"), "{ \"lev");
        Assert.Equal(3, Reopened.Whole("level"));
    }

    [Fact]
    public void What_the_disk_does_not_take_holds_on_and_is_written_later()
    {
        // A file in place of the folder can be written as little as a full disk.
        var folder = Path.Combine(DataFolder, "player");
        File.WriteAllText(folder, "");
        var preferences = new Preferences(folder);
        preferences.Set("level", 3);
        // The write failed without an exception, and the value is still held in memory.
        Assert.Equal(3, preferences.Whole("level"));
        File.Delete(folder);
        // Any later write takes the whole set along, so the level gets to the disk together with
        // the name.
        preferences.Set("name", "x");
        Assert.Equal(3, new Preferences(folder).Whole("level"));
    }

    [Fact]
    public void A_file_that_cannot_be_read_is_put_aside_and_not_lost()
    {
        var file = Path.Combine(DataFolder, "preferences.json");
        File.WriteAllText(file, "{ \"level\": ");
        // This is the first use of App.Preferences, so the damaged file is already there when it
        // is read. It must be moved to ".broken" before the new one is written over it.
        App.Preferences.Set("other", 1);
        Assert.Equal(1, Reopened.Whole("other"));
        Assert.Equal("{ \"level\": ", File.ReadAllText(file + ".broken"));
    }

    [Fact]
    public void A_file_that_can_neither_be_read_nor_put_aside_stops_nobody()
    {
        var file = Path.Combine(DataFolder, "preferences.json");
        File.WriteAllText(file, "{ \"level\": ");
        // It cannot be moved over a folder, as in one that is read-only.
        Directory.CreateDirectory(file + ".broken");
        // With no way to put the file aside, reading gives the fallback and leaves the file as it
        // is.
        Assert.Equal(5, Reopened.Whole("level", 5));
        Assert.Equal("{ \"level\": ", File.ReadAllText(file));
    }
}
