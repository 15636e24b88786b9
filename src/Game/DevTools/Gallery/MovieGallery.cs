/*
 * Turns each level of LevelGallery into a film set. Build takes the peaceful level, removes its
 * health strips and adds a camera on nested objects, which it hands to a MovieRecordMode as the
 * parts to move. Keys makes a row of buttons that call this rig, and Curtain hides the row while
 * the pointer rests.
 */
using Game.Combat.Strips;
using Game.DevTools.Recording;

namespace Game.DevTools.Gallery;

/// <summary>
/// A battlefield without a fight, round which a camera goes, for films: "Gallery/Movie/Game_SA_E1_1". The keys hide as soon as the pointer rests.
/// </summary>
[Resource("Gallery/Movie")]
sealed class MovieGallery : TemplateTable<string>
{
    /// <summary>Metres: from there one sees much of a level.</summary>
    const float Away = 26;

    protected override IReadOnlyDictionary<string, string> Rows => LevelGallery.Levels.ToDictionary(static level => level);

    protected override SceneObject Build(string name, string path)
    {
        var level = LevelGallery.DraftPeaceful(path, out var usual);
        level.Name = name;
        usual.SetActive(false);
        // Only the component goes and its object stays. A level without a strip manager is left as
        // it is.
        if (level.FindBelow<HealthStripManager>() is { } strips)
            strips.Object.Remove(strips);
        // The turntable carries the tilt, and the tilt carries the arm, so each can change without
        // disturbing the others. With a tilt of 40 degrees and an arm of 26 m, the camera begins
        // about 16.7 m above the turntable and 19.9 m behind it.
        level.Add(new SceneObject("turntable", out var table)
        {
            new("tilt", out var tilt, turn: new(40, 0, 0)) { new("arm", out var arm, at: new(0, 0, -Away)) { new Camera { Miniature = 0.2f } } },
        });
        // The rig needs the three parts from the out variables above, and Keys needs the rig,
        // which fixes the order of these steps.
        level.Add(new MovieRecordMode { camRoot = table, verticalRotateRoot = tilt, distance = arm }.As(out var rig));
        level.Add(Keys(rig));
        return level;
    }

    static UiObject Keys(MovieRecordMode rig)
    {
        (string Text, Action Clicked)[] keys =
            [("1", rig.Setting1), ("2", rig.Setting2), ("3", rig.Setting3), ("4", rig.Setting4), ("Turn", rig.RotateY), ("Log", rig.GetSetting)];
        return new("keys")
        {
            new Canvas(),
            new("row", out var row, Anchor.Bottom, at: new(0, 16), size: new(600, 54))
            {
                new Row { Gap = 10, Align = 0.5f },
                from key in keys select new UiObject(key.Text, size: new(90, 50)) { new Button(Tone.Slate) { Text = key.Text, Clicked = key.Clicked } },
            },
            new Curtain { Keys = row },
        };
    }

    /// <summary>No film shows keys.</summary>
    sealed class Curtain : Component
    {
        /// <summary>Seconds.</summary>
        const float Patience = 2;

        Vector2 pointer;
        double moved;

        /// <summary>
        /// The row to hide. Curtain itself sits on the parent of the row, so hiding the row does
        /// not switch off the object on which Curtain runs.
        /// </summary>
        public required SceneObject Keys { get; init; }

        protected override void OnUpdate()
        {
            // Both fields change together, so the time is always that of the last change of place.
            if (InputDevices.Pointer != pointer)
                (pointer, moved) = (InputDevices.Pointer, Time.RealNow);
            // Real time counts here: 1.9 s after the last movement the row still shows, at 2 s it
            // is gone.
            Keys.SetActive(Time.RealNow - moved < Patience);
        }
    }
}
