namespace Tests.Drawing;

public class LetterTests
{
    /// <summary>All letters share one texture. Each picture needs a new one here, and sooner or later there is no room left for it.</summary>
    [GameTest]
    public void No_letter_is_missing_in_the_picture_for_which_there_was_no_room_left()
    {
        const int Pictures = 330, Smallest = 112;
        using var room = new Darkroom();
        var size = new Vector2(Darkroom.Width, Darkroom.Height);
        var label = new Label("H", new() { Size = Smallest, Outline = 0.1f, OutlineColor = new(1, 0, 0) }) { Align = Anchor.Centre };
        Scene.Active.Add(new UiObject("canvas") { new Canvas { ReferenceSize = size }, new("letter", size: size) { label } });
        var aboveItsBar = size / 2 + new Vector2(0, 14);
        var missing = new List<int>();
        for (var i = 0; i < Pictures; i++)
        {
            label.Style = label.Style with { Size = Smallest + i % 60 * 0.25f, Outline = 0.1f + i / 60 * 0.02f };
            room.Shoot(frames: 0); // or it would be the second picture with this letter
            if (room.At(size / 2).G < 0.95f || room.At(aboveItsBar).G > 0.1f)
                missing.Add(i);
        }
        Assert.That(missing, Is.Empty);
    }
}
