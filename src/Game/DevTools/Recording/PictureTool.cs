using Game.Showcase;

namespace Game.DevTools.Recording;

/// <summary>Writes pictures of things into files, with nothing behind them. The scene needs a <see cref="Photographer"/>.</summary>
public abstract class PictureTool : VComponent
{
    /// <summary>Where tools for developers leave their files: beside the code, and out of its history.</summary>
    public const string Folder = ".play/";

    /// <summary>Pixels of each picture.</summary>
    public int width { get; init; } = 1024;

    /// <inheritdoc cref="width"/>
    public int height { get; init; } = 1024;

    /// <summary>Need not be there yet.</summary>
    public abstract string outputPath { get; init; }

    /// <summary>What it takes, for whoever wants to see it on the screen too.</summary>
    public IReadOnlyList<Picture> Pictures { get; private set; } = [];

    /// <summary>The names of all files, and what is on them.</summary>
    protected abstract IEnumerable<(string Name, Picture Picture)> Take();

    protected override void OnCreate()
    {
        (string Name, Picture Picture)[] orders = [.. Take()];
        Pictures = [.. orders.Select(static order => order.Picture)];
        Run(Save(orders));
    }

    IEnumerator<Wait> Save((string Name, Picture Picture)[] orders)
    {
        Directory.CreateDirectory(outputPath);
        foreach (var (name, picture) in orders)
        {
            while (!Photographer.Has(picture))
                yield return Wait.Frame;
            var png = picture.ToPng();
            yield return Wait.For(png);
            File.WriteAllBytes(Path.Combine(outputPath, $"{name}.png"), png.Result);
        }
        Log.Info($"{orders.Length} pictures are in {outputPath}.");
    }
}
