namespace Corvane.UI;

/// <summary>Cards that all fill the same stage, one beside the other, and a tile for each that brings it into view.</summary>
public sealed class Carousel : Component
{
    const float TileSize = 116, Edge = 28;

    /// <summary>Holds the cards, in the order of their tiles.</summary>
    public readonly SceneObject Cards = new("cards", new Element { Flow = new Row { Across = Align.Stretch } });

    readonly SceneObject tiles = new("tiles", new Element
        { Spot = Spot.BottomLeft, Position = new(Edge, -Edge), Size = new(0, TileSize), FitsWidth = true, Flow = new Row { Gap = 14 }, TakesTouch = true });
    readonly List<Element> marks = [];

    /// <summary>The card in view; between two of them while it slides.</summary>
    float place;

    public int Index { get; private set; }

    /// <summary>Another card comes into view.</summary>
    public event Action<int>? Changed;

    public SceneObject Build()
    {
        tiles.Add(new ArrowKeys(columns: () => 0, () => Index, () => marks.Count, GoTo));
        return new SceneObject("carousel", new Element { Spot = Spot.All, ClipsChildren = true, TakesTouch = true }, this).With(Cards, tiles);
    }

    /// <summary>Makes a tile for each card, with the picture of what it shows.</summary>
    public void ShowTiles(IEnumerable<VisualizableObject> things)
    {
        marks.Clear();
        tiles.Fill(things, thing =>
        {
            var index = marks.Count;
            var tile = Parts.Tile(thing.icon, thing.rarityData.color, pressed: () => GoTo(index));
            tile.Get<Element>()!.Size = new(TileSize);
            tile.Find("picture")!.Get<Element>()!.Size = new(TileSize * 0.8f);
            var mark = new Panel { Spot = Spot.All, Size = new(10), Corner = Style.Corner + 5, Color = Color.Clear, Border = Style.Accent, BorderWidth = 5,
                TakesTouch = false };
            marks.Add(mark);
            return tile.With(new SceneObject("mark", mark));
        });
        Mark();
        Slide(place);
    }

    public void GoTo(int index)
    {
        const float Seconds = 0.4f;
        Index = index;
        Mark();
        this.StopTweens();
        this.Glide(index, Seconds, c => c.place, (c, to) => c.Slide(to)).Ease(Ease.InOutExpo).RealTime();
        Changed.Raise(index);
    }

    void Mark()
    {
        for (var i = 0; i < marks.Count; i++) marks[i].IsHidden = i != Index;
    }

    /// <summary>What is out of view is neither drawn nor touched.</summary>
    void Slide(float to)
    {
        place = to;
        Cards.Get<Element>()!.Spot = new Spot(new(-to, 0), new(Cards.Children.Length - to, 1), default);
        for (var i = 0; i < Cards.Children.Length; i++) Cards.Children[i].Get<Element>()!.IsHidden = MathF.Abs(i - to) >= 0.999f;
    }
}
