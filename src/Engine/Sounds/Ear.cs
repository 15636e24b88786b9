namespace Engine.Sounds;

/// <summary>Hears the scene from the place at which the main camera looks: what is far from there is softer, duller and to one side.</summary>
readonly struct Ear
{
    /// <summary>Metres at which a sound is half as loud.</summary>
    const float HalfWay = 14;

    /// <summary>Metres to the side at which a sound has half gone there.</summary>
    const float Width = 10;

    readonly Vector3 place, right;
    readonly bool hears;

    Ear(SceneObject camera)
    {
        var (eye, forward) = (camera.Position, camera.Forward);
        var distance = forward.Y < 0 ? Math.Clamp(eye.Y / -forward.Y, 0, 40) : 10; // down to the ground, as a rule
        (place, right, hears) = (eye + forward * distance, camera.Right, true);
    }

    public static Ear Of(Camera? camera) => camera == null ? default : new(camera.Object);

    /// <returns>How loud a sound from there is, how far to the right (from -1), and how bright; all are usual without a camera.</returns>
    public (float Gain, float Side, float Brightness) Hear(Vector3 source)
    {
        if (!hears)
            return (1, 0, 1);
        var way = source - place;
        var part = way.Length() / HalfWay;
        var aside = Vector3.Dot(way, right);
        return (1 / (1 + part * part), 0.8f * aside / (Math.Abs(aside) + Width), 1 / (1 + 0.15f * part * part));
    }
}
