namespace Engine.Desktop.Drawing;

/// <summary>The light of the scene. Everything that is drawn in it begins with <see cref="Use"/>.</summary>
sealed class Lighting : IDisposable
{
    const int MostLamps = 4;

    /// <summary>The slots of the textures that light.glsl uses; others are free.</summary>
    const int NoiseSlot = 1, StillSlot = 2, MovingSlot = 3, BehindSlot = 4;

    readonly NoiseTexture noise = new();

    ShadowMap? screenShadows, pictureShadows;

    /// <summary>The point lights that count in the view.</summary>
    public LampChoice Lamps { get; } = new(MostLamps);

    /// <summary>Those of the last view that has been prepared, if its quality has any. Pictures have their own, so that the screen's can last.</summary>
    public ShadowMap? Shadows { get; private set; }

    /// <summary>Whether far things fade. Those of a picture without a sky do not.</summary>
    public bool HasHaze { get; set; }

    /// <summary>The solid things behind what is seen through: a texture of how far away they are, and the limits of the view in metres.
    /// Null if nothing has to know about them, other than whether it is hidden.</summary>
    public (uint Distances, float Near, float Far)? Behind { get; set; }

    /// <summary>Chooses what counts for a view, before anything of it is drawn.</summary>
    /// <param name="isPicture">Whether it is not for the screen.</param>
    public void Prepare(in View view, bool isPicture)
    {
        Lamps.Choose(view.Eye + view.Forward * 15);
        Shadows = view.Quality == Quality.Low ? null : isPicture ? pictureShadows ??= new(1024) : screenShadows ??= new(2048);
        Shadows?.Aim(view, Daylight.Current.ToSun);
    }

    /// <summary>Makes a shader ready for a view: its program is in use, and all values of light.glsl and <c>toClip</c> are set.</summary>
    public ShaderProgram Use(LitShader shader, in View view)
    {
        var program = shader.For(view.Quality);
        var day = Daylight.Current;
        program.Use();
        program.Set("toClip", view.ToClip);
        program.Set("eye", view.Eye);
        program.Set("time", view.Time);
        program.Set("toSun", day.ToSun);
        program.Set("sunLight", day.Sun.ToLight(day.SunStrength));
        program.Set("cloudShade", day.CloudShade);
        program.Set("skyLight", day.Sky.ToLight(day.SkyStrength));
        program.Set("bounceLight", day.Bounce.ToLight(day.BounceStrength));
        program.Set("haze", new Vector3(day.Haze.R, day.Haze.G, day.Haze.B));
        program.Set("hazeStart", day.HazeStart);
        program.Set("hazeDensity", HasHaze ? day.HazeDensity : 0);
        program.Set("lampCount", Lamps.Count);
        program.Set("lamps", Lamps.Places);
        program.Set("lampLight", Lamps.Light);
        program.SetTexture("noise", NoiseSlot, noise.Id);
        var (distances, near, far) = Behind.GetValueOrDefault();
        program.Set("limits", new Vector2(near, far));
        program.SetTexture("behind", BehindSlot, distances);
        if (Shadows == null)
            return program;
        program.Set("toShadowMap", Shadows.ToMap);
        program.Set("shadowMapSize", Shadows.Size);
        program.SetTexture("stillShadows", StillSlot, Shadows.StillTexture);
        program.SetTexture("movingShadows", MovingSlot, Shadows.MovingTexture);
        return program;
    }

    public void Dispose()
    {
        noise.Dispose();
        screenShadows?.Dispose();
        pictureShadows?.Dispose();
    }
}
