using Game.Battle.Chapters.E3.Cats;
using Game.Battle.Chapters.E4;
using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Sounds;
using Game.Combat.Strips;
using Game.Combat.Turrets;
using Game.Framework.Music;
using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// How the day of the toys ends. All come and cheer; a paw takes the last slice; then there are steps, a door opens, and everybody stands still where he is: they are toys.
/// Somebody puts out the light, and the night light goes on.
/// </summary>
sealed class GoodNight : VComponent
{
    /// <summary>Seconds after the last king: when the others come, the paw, the steps, the light of the door, the dark, and a last peep; and until the results may come.</summary>
    const float Parade = 2, Paw = 6, Steps = 8.6f, Door = 10.4f, Dark = 12.6f, Peep = 15.8f, Length = 14.6f;

    /// <summary>Seconds from one step to the next, and for which one sees who takes the last slice.</summary>
    const float Stride = 0.6f, Theft = 2.5f;

    /// <summary>Seconds in which light comes or goes, and words; those without any light, and for which one can read.</summary>
    const float Opening = 0.7f, Click = 0.12f, Fading = 1, Black = 0.6f, Reading = 4.4f;

    static readonly Color Lamp = Color.Hex(0xFFC878);

    int crowns;
    bool hasSteps;
    IDisposable? still;

    /// <summary>Of the table, in metres.</summary>
    public required Vector2 Table { get; init; }

    public static Vector3 Player => BaseCampObject.localCampObject?.Object.Position ?? default;

    /// <summary>Whether nobody moves who is a toy.</summary>
    public static bool IsWatched => Scene.Find<GoodNight>() is { still: not null };

    /// <summary>Whether all listen to who comes.</summary>
    public static bool IsHushed => Scene.Find<GoodNight>() is { hasSteps: true };

    protected override void OnStart()
    {
        (GameOverDetector.Instance!.Suspense, GameOverDetector.Instance.HasEpilogue) = (Length, true);
        if (Screen.IsWatched)
            _ = (Songs.Cheers.Prepare(), Songs.MusicBox.Prepare());
    }

    protected override void OnEnable() => BaseLifeObject.onDeadGlobal += OnDead;
    protected override void OnDisable() => BaseLifeObject.onDeadGlobal -= OnDead;

    protected override void OnDestroy()
    {
        still?.Dispose();
        if (Jukebox.Playing == Songs.MusicBox)
            Jukebox.Stop(); // or it would lull the next battle
    }

    void OnDead(BaseLifeObject life)
    {
        if (life.Object.Find<Diner>() is not { Rider: var rider })
            return;
        rider.SetActive(false); // he burns with his tank
        Scene.Active.Add(new SceneObject("heirloom", at: Scene.Active.PointToLocal(rider.Position + new Vector3(0, KingModel.Height, 0)), scale: new(0.7f))
        {
            Model.Of<CrownModel>().Stand(),
            new Heirloom { Place = crowns++, Shines = false },
        });
        Scene.Find<WorriedCake>()?.Take();
        if (GameOverDetector.Instance!.Enemies.All(static king => king.hp <= 0))
            Run(End());
    }

    IEnumerator<Wait> End()
    {
        Jukebox.Stop(fade: 0.15f);
        Sing(Songs.Cheers, loops: false);
        if (NetTankBody.Player == null)
            NetGameController.instance!.ReviveStandAlone(); // he has won, too
        foreach (var part in GameViewController.instance!.Object.Children)
            part.SetActive(false); // there is nothing left to press
        yield return Wait.Seconds(Parade);
        Run(Cheer());
        var friends = Friends.All().Select(friend => Scene.Active.Add(new SceneObject("friend")
        {
            new Friend { Place = friend.Place, Table = Table, Voice = friend.Voice, Pitch = friend.Pitch },
            friend.Look,
        })).ToArray();
        yield return Wait.Seconds(Paw - Parade);
        var cake = Scene.Find<WorriedCake>()!;
        Scene.Active.Add(new SceneObject("paw") { GreedyPaw.Of(Scene.Find<CatFace>(), below: Table.Y / 2, cake.GiveLast()) });
        Glance.At(cake.Object, Theft); // wherever the player is, he sees who takes it
        yield return Wait.Seconds(Steps - Paw);
        hasSteps = true;
        Run(Walk());
        yield return Wait.Seconds(Door - Steps);
        StandStill();
        var (day, bright, night) = (new Daylight(), new Daylight(), Weather.Night());
        (night.SunStrength, night.SkyStrength) = (0.5f, 0.45f); // there is no moon: only the night light
        day.Mix(Daylight.Current, Daylight.Current, 0);
        bright.Mix(day, new() { Sun = Color.Hex(0xFFE3A8), SunStrength = 0.5f, Sky = Color.Hex(0x7880B0), SkyStrength = 0.5f, Haze = Color.Hex(0x4A4668), Zenith = Color.Hex(0x2A2A4C) }, 1);
        NightSounds.Door.Play();
        var beam = Scene.Active.Add(new SceneObject("door", at: Scene.Active.PointToLocal(Player + new Vector3(-17, 9, -3)))
        {
            new PointLight { Color = Color.Hex(0xFFD48A), Strength = 9, Radius = 38 },
        });
        foreach (var wait in Light(day, bright, Opening))
            yield return wait;
        yield return Wait.Seconds(Dark - Door - Opening);
        NightSounds.Switch.Play();
        Sing(Songs.MusicBox, loops: true);
        beam.Destroy();
        foreach (var flame in Scene.FindAll<Flickering>().ToArray())
            flame.Object.SetActive(false);
        foreach (var wait in Light(bright, night, Click))
            yield return wait;
        yield return Wait.Seconds(Black);
        var glow = new PointLight { Color = Lamp, Strength = 3.5f, Radius = 14 };
        Scene.Active.Add(new SceneObject("night light", at: Scene.Active.PointToLocal(friends[0].Position + new Vector3(0, 3, 0))) { glow });
        NightSounds.Switch.Play(pitch: 1.4f);
        Run(Say());
        yield return Wait.Seconds(Peep - Dark - Click - Black);
        friends[Friends.Restless].Get<Friend>().Peep();
        yield return Wait.Seconds(0.7f);
        foreach (var strength in (float[])[0.5f, 3.5f, 0.5f, 3.5f]) // hush!
        {
            glow.Strength = strength;
            yield return Wait.Seconds(0.12f);
        }
    }

    static void Sing(Sound song, bool loops)
    {
        if (!SoundGroup.All.IsPaused && !SoundGroup.Music.IsPaused)
            Jukebox.Play(song, fade: 0, loops);
    }

    IEnumerable<Wait> Light(Daylight from, Daylight to, float seconds)
    {
        if (Scene.Find<Daylight>() is not { } light)
            Scene.Active.Add(light = new Daylight());
        for (var time = 0f; time <= seconds; time += Time.Delta)
        {
            light.Mix(from, to, Math.Min(1, time / seconds));
            yield return Wait.Frame;
        }
        light.Mix(from, to, 1);
    }

    /// <summary>Paper of all colours, round whoever wears the crowns.</summary>
    static IEnumerator<Wait> Cheer()
    {
        Scene.FindAll<HealthStrip>().Find(static strip => strip.isHoledObject)?.DisableStrip(); // it would hide the crowns
        for (var burst = 0; burst < 16 && !IsHushed; burst++)
        {
            var way = Vector3.Transform(new(0, 0, Chance.Between(2.5f, 7)), Space.Turn(0, burst * 137.5f));
            Template.Make("Lessons/Confetti", at: Scene.Active.PointToLocal(Player + way));
            yield return Wait.Seconds(0.4f);
        }
    }

    /// <summary>They come nearer: the door opens between the third and the fourth.</summary>
    static IEnumerator<Wait> Walk()
    {
        for (var step = 1; step <= 5; step++)
        {
            NightSounds.Step.Play(volume: 0.4f + 0.12f * step, pitch: 0.94f + 0.06f * (step & 1));
            if (step > 2)
                CameraController.instance.Alive()?.ShakeCamera();
            yield return Wait.Seconds(step == 3 ? 2 * Stride : Stride);
        }
    }

    void StandStill()
    {
        still = (BaseCampObject.localCampObject as BaseTankBody)?.HoldStill();
        foreach (var habit in Scene.FindAll<ClipPlayer>())
            habit.Pause();
        BaseCampObject.localCampObject?.Object.FindBelow<EngineSound>()?.Object.SetActive(false);
        BaseTankController.tankControllerTrigger = BaseTurretController.turretControllerTrigger = false;
    }

    static IEnumerator<Wait> Say()
    {
        var words = new Label { Key = "good_night", Style = TextStyles.Title, Size = 64, Color = Color.Clear };
        GameViewController.instance!.Object.Add(new UiObject("good night", Anchor.Centre, at: new(0, 290), size: new(1000, 100)) { words }); // it goes when the results come
        for (var time = 0f; time < Reading; time += Time.Delta)
        {
            words.Color = Lamp.Fade(Math.Clamp(Math.Min(time, Reading - time) / Fading, 0, 1));
            yield return Wait.Frame;
        }
        words.Object.SetActive(false);
    }
}
