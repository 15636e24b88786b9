/*
 * Checks that the volumes of tracks and turret follow what the tank does. Go repeats an action for
 * twenty frames, long enough for a sound to fade in or out, and Volumes then reads both, rounded
 * to two places.
 */
using Game.Combat.Sounds;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Combat.Sounds;

public sealed class GearSoundTests
{
    [GameTest]
    public void Tracks_clatter_while_it_drives_and_the_turret_hums_while_it_turns()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("E1");
        battle.Frames(20);
        var sounds = tank.Object.FindBelow<GearSound>()!.Object.FindAllBelow<SoundSource>();
        var (tracks, turret) = (sounds.Single(sound => sound.Sound == TankSounds.Tracks), sounds.Single(sound => sound.Sound == TankSounds.Turret));
        Assert.That(Volumes(), Is.EqualTo((0f, 0f)));
        Go(() => tank.ApplyMoveTowards(Vector2.UnitY, 1));
        Assert.That(Volumes(), Is.EqualTo((0.3f, 0f)));
        // The aim moves on by 6 degrees per frame, 120 in all, so the turret is still turning when
        // the volume is read.
        Go(() => tank.turret!.LockDir = Vector3.Transform(tank.turret.LockDir, Space.Turn(0, 6)));
        Assert.That(Volumes(), Is.EqualTo((0f, 0.35f)));
        // With no action at all both sounds must fade to silence.
        Go(() => { });
        Assert.That(Volumes(), Is.EqualTo((0f, 0f)));

        (float, float) Volumes() => (MathF.Round(tracks.Volume, 2), MathF.Round(turret.Volume, 2));

        void Go(Action drive)
        {
            for (var i = 0; i < 20; i++)
            {
                drive();
                battle.Frames();
            }
        }
    }
}
