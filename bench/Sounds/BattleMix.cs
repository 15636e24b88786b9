using Engine.Sounds.Making;
using Game.Battle.Proving;
using Game.Combat;
using Game.Combat.Turrets;
using Game.Framework.Music;

namespace Bench.Sounds;

/// <summary>How loud battles are beside home, and their effects beside the music, in LUFS. Somebody fights, and what the device would get is measured.</summary>
sealed class BattleMix : Benchmark
{
    const int Seconds = 45, PerFrame = Mixer.Rate / 50 * 2;

    public override void Run()
    {
        var home = 0f;
        RunAlone(() => home = Lufs(Sides(Songs.Home.Render().Data.Select(static sample => sample / 32768f))));
        Console.WriteLine($"  1Home: {home:F1} (aim: -23, and at most 6 below a battle)");
        foreach (var place in (string[])["Game_SA_E1_4", "Game_SA_E2_2", "Game_SA_E3_1", "Game_OL_2", "Game_OL_5", "ProvingGround"])
            RunAlone(() => Tell(place, home));
    }

    static void Tell(string place, float home)
    {
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
        var (effects, musicGain) = Fight(application, place);
        var peak = effects.Max(MathF.Abs);
        var sides = Sides(effects);
        var (loudness, music) = (Lufs(sides), Lufs(Sides(Songs.TinSoldiers.Render().Data.Select(static sample => sample / 32768f))) + musicGain);
        var whole = 10 * MathF.Log10(MathF.Pow(10, loudness / 10) + MathF.Pow(10, music / 10));
        Console.WriteLine($"  {place}: {whole:F1} (aim: -19 to -16), {whole - home:F1} over home, music {loudness - music:F1} below the effects (4 to 9), " +
            $"{MiddleOf(sides):0%} of these from 150 to 400 Hz (at most 30), peak {20 * MathF.Log10(peak):F1} dB (at most -1)");
    }

    /// <returns>Left and right in turn, without the music; and how far that gave way, in decibels.</returns>
    static (List<float> Effects, float MusicGain) Fight(Application application, string place)
    {
        var mixer = Mixer.Current = new();
        Sound.PrepareEffects().Wait();
        Chance.Source = new Random(1).NextDouble;
        SoundGroup.Music.Volume = 0;
        Scene.Load(place);
        var (effects, stream, music) = (new List<float>(Seconds * 50 * PerFrame), new float[PerFrame], 0f);
        BaseTurret? gun = null;
        for (var frame = 0; frame < 3600 && effects.Count < Seconds * 50 * PerFrame; frame++)
        {
            Drive(ref gun);
            application.Frame();
            mixer.Fill(stream);
            if (effects.Count == 0 && BaseCampObject.localCampObject is not NetTankBody { hp: > 0 })
                continue; // it has not begun
            effects.AddRange(stream);
            music += mixer.MusicGain * mixer.MusicGain;
        }
        return (effects, 10 * MathF.Log10(music * PerFrame / effects.Count));
    }

    /// <summary>Circles round the nearest enemy, and fires at him. Nobody dies of it.</summary>
    static void Drive(ref BaseTurret? gun)
    {
        if (BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } own)
            return;
        if (own.hp < own.maxHp / 2)
            own.SerAPI_AddHP(own.maxHp);
        var enemies = BaseLifeObject.LifeObjectsPool.OfType<NetTankBody>().Where(tank => tank.teamID != own.teamID && tank.hp > 0);
        if (enemies.MinBy(tank => Vector3.DistanceSquared(tank.Object.Position, own.Object.Position)) is not { } enemy)
            return;
        var way = enemy.Object.Position - own.Object.Position;
        var (sine, cosine) = MathF.SinCos((float)Time.Now * 0.7f);
        var (round, ahead) = (new Vector2(cosine, sine), new Vector2(way.X, way.Z) / (way.Length() + 0.01f));
        own.ApplyMoveTowards(way.Length() > 9 ? Vector2.Normalize(ahead + round / 2) : round, 1);
        if (way.Length() < 16)
            (gun = gun.Alive() ?? own.Object.FindBelow<BaseTurret>())?.RequestFireAt(enemy.Center);
    }

    /// <summary>Which part of the power lies where many sounds become mud.</summary>
    static double MiddleOf(float[][] sides)
    {
        const float Gentle = 0.54f, Sharp = 1.31f; // together they cut off steeply, and leave the rest as it is
        var wave = new Wave([.. sides[0].Zip(sides[1], static (left, right) => left + right)]);
        return Power(wave.Copy().HighPass(150, Gentle).HighPass(150, Sharp).LowPass(400, Gentle).LowPass(400, Sharp)) / Power(wave);

        static double Power(Wave wave) => wave.Samples.Sum(static sample => (double)sample * sample);
    }

    static float[][] Sides(IEnumerable<float> stream)
    {
        var samples = stream.ToArray();
        return [[.. samples.Where(static (_, i) => i % 2 == 0)], [.. samples.Where(static (_, i) => i % 2 == 1)]];
    }

    static float Lufs(float[][] sides) => Loudness.Average(sides) + 0.4f;

    /// <summary>Each battle begins in a fresh program.</summary>
    static void RunAlone(Action action)
    {
        var thread = new Thread(() => action());
        thread.Start();
        thread.Join();
    }
}
