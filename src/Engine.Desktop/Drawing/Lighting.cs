namespace Engine.Desktop.Drawing;

/// <summary>The light of the scene. Everything that is drawn in it begins with <see cref="Use"/>.</summary>
sealed class Lighting : IDisposable
{
    const int MostLamps = 4;

    /// <summary>The slots of the two textures that light.glsl uses; others are free from <see cref="FreeSlot"/> on.</summary>
    const int NoiseSlot = 1;
    public const int FreeSlot = 3;

    /// <summary>No point lies on the shadow map: there is none yet.</summary>
    static readonly Matrix4x4 NoShadow = Matrix4x4.CreateTranslation(9, 9, 9);

    readonly NoiseTexture noise = new();
    readonly LampChoice lamps = new(MostLamps);

    /// <summary>Chooses what counts for a view, before anything of it is drawn.</summary>
    public void Prepare(in View view) => lamps.Choose(view.Eye + view.Forward * 15);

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
        program.Set("hazeDensity", day.HazeDensity);
        program.Set("lampCount", lamps.Count);
        program.Set("lamps", lamps.Places);
        program.Set("lampLight", lamps.Light);
        program.Set("toShadowMap", NoShadow);
        program.SetTexture("noise", NoiseSlot, noise.Id);
        return program;
    }

    public void Dispose() => noise.Dispose();
}
