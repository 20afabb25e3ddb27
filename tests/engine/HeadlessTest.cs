using System.Collections.Concurrent;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Corvane.Engine.Tests;

/// <summary>A test that plays on a fresh program without a window. It fails when an error was logged that it did not expect.</summary>
public abstract class HeadlessTest : IDisposable
{
    readonly ConcurrentQueue<string> errors = new();

    protected HeadlessTest()
    {
        Log.Written += Listen;
        App.Start(new AppOptions { Seed = 1, StartsAt = new DateTime(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc), DataFolder = DataFolder });
    }

    protected string DataFolder { get; } = Directory.CreateTempSubdirectory("corvane-test-").FullName;

    /// <summary>Takes note of an error that the test provoked.</summary>
    protected string ExpectError() => errors.TryDequeue(out var error) ? error : throw new InvalidOperationException("No error was logged");

    public virtual void Dispose()
    {
        // Begins a new program, which ends this one with the last hooks of all its objects.
        App.Start(new AppOptions());
        Log.Written -= Listen;
        Directory.Delete(DataFolder, recursive: true);
        GC.SuppressFinalize(this);
        Assert.True(errors.IsEmpty, string.Join(Environment.NewLine, errors));
    }

    void Listen(string line, bool isError)
    {
        if (isError) errors.Enqueue(line);
    }
}
