using Engine.Desktop.Effects;
using Engine.Desktop.Ui;
using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>Draws what the active cameras see, and the user interface above it.</summary>
sealed class Renderer : IDisposable
{
    readonly Lighting lighting = new();
    readonly MeshStore meshes = new();
    readonly FilmStore films = new();
    readonly PictureStore pictures = new();
    readonly FilmLab lab;
    readonly SolidPainter solids;
    readonly WaterPainter water;
    readonly SkyPainter sky;
    readonly EffectPainter effects;
    readonly UiPainter ui;
    readonly NewsWatch watch;
    readonly List<Camera> cameras = [];
    int wholePictures;

    /// <summary>The highest that has not failed on this machine.</summary>
    Quality best = Quality.High;

    /// <summary>Whether even the simplest picture gets smooth edges: this machine has not failed to make room for them.</summary>
    bool canSmooth = true;

    public Renderer()
    {
        DriverMemory.Keep();
        lab = new(films);
        solids = new(lighting, meshes);
        water = new(lighting, meshes);
        sky = new(lighting, lab);
        effects = new(lighting);
        ui = new(picture => pictures.TextureOf(picture)?.Id);
        watch = new(ui, effects);
    }

    /// <summary>Whether the player has had something to look at for half a second: a moment for work that can wait until he could begin.</summary>
    public bool IsSettled => wholePictures > 30;

    /// <summary>Whether the next picture would show anything new but wind, waves and clouds. Ask once a frame at most.</summary>
    public bool HasNews()
    {
        if (!Screen.IsWhole || !IsSettled || pictures.IsAwaited)
            return true;
        var size = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        return watch.Look(Camera.Main is { } camera ? ViewOf(camera, size, Screen.Quality) : null);
    }

    public void Draw()
    {
        meshes.Advance();
        films.Advance();
        pictures.Advance();
        SortCameras();
        Rlgl.DrawRenderBatchActive(); // what follows does not go through the library's queue
        while (!TryDraw(Screen.Quality < best ? Screen.Quality : best)) { }
        HandBack();
        pictures.Deliver();
        ui.DrawScreen();
        Screen.IsWhole = !meshes.HasGaps;
        if (Screen.IsWhole)
            wholePictures++;
    }

    public void Dispose()
    {
        foreach (IDisposable part in new IDisposable[] { ui, effects, sky, water, solids, lab, pictures, films, meshes, lighting })
            part.Dispose();
    }

    /// <summary>Lets all cameras draw.</summary>
    /// <returns>False if this machine cannot do it so well, but may do it in a simpler way.</returns>
    bool TryDraw(Quality quality)
    {
        try
        {
            var screen = new Region(0, 0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
            solids.Advance(quality);
            if (IsSettled)
                LookAhead(quality);
            screen.Clear(Daylight.Current.Haze);
            foreach (var camera in cameras)
                Draw(camera, screen, quality);
            screen.Begin();
            return true;
        }
        catch (WindowException error) when (quality > Quality.Low || canSmooth)
        {
            Log.Warn($"The picture becomes simpler. {error.Message}");
            if (quality > Quality.Low)
                best = quality - 1;
            else
                canSmooth = false;
            return false;
        }
    }

    /// <summary>Makes the shaders that a scene may ask for later, such as at the first wreck.</summary>
    void LookAhead(Quality quality)
    {
        solids.LookAhead(quality);
        water.LookAhead(quality);
        effects.LookAhead(quality);
    }

    /// <summary>Pictures come first, since something on the screen may show them.</summary>
    void SortCameras()
    {
        cameras.Clear();
        foreach (var camera in Camera.All)
            cameras.Add(camera);
        cameras.Sort(static (one, other) => (one.Target == null, one.Order).CompareTo((other.Target == null, other.Order)));
    }

    void Draw(Camera camera, in Region screen, Quality quality)
    {
        var whole = camera.Target is { } picture ? pictures.Place(picture) : screen;
        var (from, to) = (camera.Part.From * whole.Size, camera.Part.To * whole.Size);
        var (x, y) = ((int)MathF.Round(from.X), (int)MathF.Round(from.Y));
        var place = whole with { X = x, Y = y, Width = (int)MathF.Round(to.X) - x, Height = (int)MathF.Round(to.Y) - y };
        if (place.Width <= 0 || place.Height <= 0)
            return;

        if (quality == Quality.Low && !camera.IsBlurred && camera.Target == null && canSmooth)
        {
            var film = films.Get(place.Width, place.Height);
            DrawView(camera, Region.Of(film), quality, film);
            lab.Smooth(film, place);
        }
        else if (quality == Quality.Low && !camera.IsBlurred)
            DrawView(camera, place, quality);
        else if (camera.Target != null)
        {
            var film = films.Get(place.Width * 2, place.Height * 2); // two by two points make a smooth one
            DrawView(camera, Region.Of(film), quality, film);
            lab.Copy(film, place);
        }
        else if (quality == Quality.High || camera.IsBlurred)
        {
            var film = films.Get(place.Width, place.Height);
            DrawView(camera, Region.Of(film), quality, film, isDeveloped: true);
            lab.Develop(film, camera, place, quality);
        }
        else
            DrawView(camera, place, quality);
    }

    /// <param name="film">What it is drawn on, unless that is the screen.</param>
    void DrawView(Camera camera, in Region place, Quality quality, Film? film = null, bool isDeveloped = false)
    {
        var view = ViewOf(camera, place.Size, quality);
        var hasSky = camera.Backdrop == null;
        lighting.HasHaze = hasSky;
        lighting.Behind = null;
        lighting.Prepare(view, isPicture: camera.Target != null);

        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
        if (lighting.Shadows is { } shadows)
            solids.DrawShadows(view, shadows);

        place.Clear(camera.Backdrop ?? Daylight.Current.Haze);
        solids.Draw(view);
        if (hasSky)
            sky.Draw(view);

        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthMask();
        var open = place;
        if (film != null && quality == Quality.High && camera is { KnowsDepth: true, FlatHeight: null })
        {
            lighting.Behind = (film.Distances, camera.Near, camera.Far);
            open = place with { Framebuffer = film.OpenFramebuffer };
        }
        open.Begin();
        water.Draw(view);
        place.Begin();
        Rlgl.EnableDepthMask();
        solids.DrawSeeThrough(view);
        Rlgl.DisableDepthMask();
        open.Begin();
        effects.Draw(view);
        place.Begin();
        Rlgl.EnableDepthMask();
        ui.DrawScene(view, staysSharp: isDeveloped);
        HandBack();
        Rlgl.DisableColorBlend();
    }

    /// <summary>Leaves the graphics card as the library expects it.</summary>
    static void HandBack()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    static View ViewOf(Camera camera, Vector2 size, Quality quality)
    {
        var eye = camera.Object;
        var toView = Matrix4x4.CreateLookToLeftHanded(eye.Position, eye.Forward, eye.Up);
        var (height, aspect) = (camera.ReachUp * 2, size.X / size.Y);
        var toPicture = camera.FlatHeight != null
            ? Projection.Orthographic(height * aspect, height, camera.Near, camera.Far)
            : Projection.Perspective(height, aspect, camera.Near, camera.Far);
        return new(eye.Position, eye.Right, eye.Up, eye.Forward, toView * toPicture, size, (float)Time.Now, quality, camera.Layers, camera.Only);
    }
}
