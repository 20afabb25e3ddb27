using System.Buffers.Binary;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using System.Text;

namespace Corvane.Engine;

/// <summary>The faces of the one typeface, each read when it is first used.</summary>
static class Typefaces
{
    static readonly Typeface?[] faces = new Typeface?[Enum.GetValues<TypeWeight>().Length];
    static readonly Lock gate = new();

    public static Typeface Get(TypeWeight weight)
    {
        if (faces[(int)weight] is { } face) return face;
        lock (gate) return faces[(int)weight] ??= new Typeface(ReadFile($"Inter-{weight}.ttf"));
    }

    /// <summary>
    /// The package keeps its files in one resource: the length of an index, the index (version, count, then path, offset and size of each), and the data.
    /// </summary>
    static byte[] ReadFile(string name)
    {
        using var package = new PEReader(typeof(Typefaces).Assembly.GetManifestResourceStream("Inter")!);
        var metadata = package.GetMetadataReader();
        var resource = metadata.ManifestResources.Select(metadata.GetManifestResource).First(r => metadata.GetString(r.Name) == "!AvaloniaResources");
        var section = package.GetSectionData(package.PEHeaders.CorHeader!.ResourcesDirectory.RelativeVirtualAddress);
        var data = section.GetContent((int)resource.Offset, section.Length - (int)resource.Offset).AsSpan();
        data = data.Slice(4, BinaryPrimitives.ReadInt32LittleEndian(data));

        var indexLength = BinaryPrimitives.ReadInt32LittleEndian(data);
        using var index = new BinaryReader(new MemoryStream(data.Slice(4, indexLength).ToArray()), Encoding.UTF8);
        index.ReadInt32();
        for (var count = index.ReadInt32(); count > 0; count--)
        {
            var (path, offset, size) = (index.ReadString(), index.ReadInt32(), index.ReadInt32());
            if (path.EndsWith(name, StringComparison.Ordinal)) return data.Slice(4 + indexLength + offset, size).ToArray();
        }
        throw new FileNotFoundException($"The typeface has no file {name}");
    }
}
