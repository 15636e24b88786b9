namespace Game.Garage.Boxes;

/// <summary>The toy theatre in which boxes are opened. It stands apart from the rest of the home.</summary>
static class BoxStage
{
    /// <summary>How the camera is turned there.</summary>
    public static readonly Vector3 LooksDown = new(5, 0, 0);

    /// <summary>So high that nothing keeps the sun away, and so far aside that no shadow of it falls on the lawn.</summary>
    static readonly Vector3 Place = new(-36, 24, -30);

    /// <returns>The place for the camera, with the theatre before it.</returns>
    public static SceneObject Build(params SceneObject[] boxes)
    {
        var eye = new SceneObject("gift boxes", at: Place + new Vector3(0, 1.67f, -4.8f), turn: LooksDown);
        var theatre = Model.Of<TheatreModel>().Stand();
        theatre.LocalPosition = Place;
        foreach (var part in boxes)
            theatre.Add(part);
        theatre.Add(new SceneObject("spotlight", at: new(0.5f, 3, -1.8f)) { new PointLight { Color = Color.Hex(0xFFE3B0), Strength = 1.5f, Radius = 4.6f } });
        theatre.Add(new BoxCollider { Size = new(11, 1, 8.4f), Center = new(0, -0.5f, 0) }); // paper comes to rest on it
        theatre.Add(new HouseLights { Dark = [.. boxes.Select(static box => box.Part("dark"))] });
        theatre.SetParent(eye);
        return eye;
    }
}
