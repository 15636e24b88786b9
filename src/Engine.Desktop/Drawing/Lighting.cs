namespace Engine.Desktop.Drawing;

/// <summary>The light of the scene. Everything that is drawn in it begins with <see cref="Use"/>.</summary>
sealed class Lighting : IDisposable
{
    const int MostLamps = 4;

    /// <summary>The slots of the two textures that light.glsl uses; others are free from <see cref="FreeSlot"/> on.</summary>
    const int NoiseSlot = 1, ShadowSlot = 2;
    public const int FreeSlot = 3;

    readonly NoiseTexture noise = new();
    readonly LampChoice lamps = new(MostLamps);

    public ShadowMap Shadows { get; } = new();

    /// <summary>Whether far things fade. Those of a picture without a sky do not.</summary>
    public bool HasHaze { get; set; }

    /// <summary>Chooses what counts for a view, before anything of it is drawn.</summary>
    public void Prepare(in View view)
    {
        lamps.Choose(view.Eye + view.Forward * 15);
        Shadows.Aim(view, Daylight.Current.ToSun);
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
        program.Set("skyLight", day.Sky.ToLight(day.SkyStrength));
        program.Set("bounceLight", day.Bounce.ToLight(day.BounceStrength));
        program.Set("haze", new Vector3(day.Haze.R, day.Haze.G, day.Haze.B));
        program.Set("hazeStart", day.HazeStart);
        program.Set("hazeDensity", HasHaze ? day.HazeDensity : 0);
        program.Set("lampCount", lamps.Count);
        program.Set("lamps", lamps.Places);
        program.Set("lampLight", lamps.Light);
        program.SetTexture("noise", NoiseSlot, noise.Id);
        program.Set("toShadowMap", Shadows.ToMap);
        program.Set("shadowMapSize", (float)ShadowMap.Size);
        program.SetTexture("shadowMap", ShadowSlot, Shadows.Texture);
        return program;
    }

    public void Dispose()
    {
        noise.Dispose();
        Shadows.Dispose();
    }
}
