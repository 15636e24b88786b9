using Game.Presentation.Cameras;

namespace Game.Garage.Maps;

/// <summary>The wall of the workshop, and the shelf with the boxes of the player's maps. Each box stands where the interface has the cell for its map.</summary>
sealed class MapShelf : VComponent
{
    /// <summary>Units of the screen that a metre takes.</summary>
    public const float UnitsPerMetre = 200;

    /// <summary>So high that nothing keeps the sun away, and so far aside that no shadow of it falls on the lawn.</summary>
    static readonly Vector3 Place = new(64, 24, -30);

    SceneObject boards = null!;

    [field: ThreadStatic] public static MapShelf? instance { get => field.Alive(); private set; }

    /// <summary>The place for the camera, with the wall before it. Nobody has to draw it before the player comes for the first time.</summary>
    public static SceneObject Build()
    {
        var wall = Model.Of<MapShelfModel>().Stand();
        wall.Add(new SceneObject("lamp", at: new(0.4f, 1.1f, -2.4f)) { new PointLight { Color = Color.Hex(0xFFE8C4), Strength = 2.4f, Radius = 7 } });
        wall.Add(new MapShelf());
        wall.Add(new KeepsScale { UnitsPerMetre = UnitsPerMetre });
        return new("workshop", at: Place) { new SceneObject("inside", active: false) { wall } };
    }

    /// <summary>Whether the boards are there, with all that stands on them.</summary>
    public void Show(bool hasBoards) => boards.SetActive(hasBoards);

    /// <summary>Whether one sees what is pinned to the wall: boxes would stand before it.</summary>
    public void ShowPlans(bool areSeen) => boards.Part(MapShelfModel.Plans).SetActive(areSeen);

    /// <summary>Puts something onto the boards. Its place is that of the shelf.</summary>
    public void Put(SceneObject thing) => boards.Add(thing);

    /// <summary>A place of the screen, as the shelf measures it.</summary>
    /// <param name="pixels">From the lower left corner.</param>
    public static Vector3 At(Vector2 pixels, Canvas canvas) => new((pixels - Screen.Size / 2) / canvas.PixelsPerUnit / UnitsPerMetre, 0);

    protected override void OnCreate() => (instance, boards) = (this, Object.Part("boards"));
}
