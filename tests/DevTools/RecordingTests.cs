/*
 * Checks tools that help to make films, sample data and pictures of the game. The film camera is a
 * chain of nested objects for turning, tilting and distance, which MovieRecordMode moves and
 * reports. The sample player is written to disk and read back as JSON, and the picture names show
 * that only things that can be turned get one per direction.
 */
using Game.DevTools.Recording;
using Game.Workshop;

namespace Tests.DevTools;

public class RecordingTests
{
    [GameTest]
    public void The_film_camera_knows_four_views_and_writes_down_where_it_stands()
    {
        // The strips are placed before the rig, which has to find and hide them when it starts.
        Place(new(MovieRecordMode.Interface, out var strips));
        Place(new("rig")
        {
            new("table", out var table) { new("tilt", out var tilt) { new("arm", out var arm) } },
            new MovieRecordMode { camRoot = table, verticalRotateRoot = tilt, distance = arm }.As(out var rig),
        });
        Frames(1);
        Assert.That(strips.IsActive, Is.False, "no film shows what hangs in the scene");
        var lines = new List<string>();
        Log.Written += line => lines.Add(line.Text);

        // View 3 sets yaw 225, tilt 45 and distance -8, one value for each object of the chain,
        // and GetSetting logs them in that order.
        rig.Setting3();
        rig.GetSetting();

        Assert.That(lines, Is.EqualTo(new[] { "旋转y坐标：(0, 225, 0)", "旋转x坐标：(45, 0, 0)", "相机距离：(0, 0, -8)" }));
        rig.RotateY();
        Frames(Second);
        Assert.That(table.LocalDegrees.Y, Is.EqualTo(195).Within(1), "30 degrees in a second");
        // RotateY is a switch: the first call starts the turning from 225 down to 195, and the
        // second stops it, so the angle then holds.
        rig.RotateY();
        Frames(Second);
        Assert.That(table.LocalDegrees.Y, Is.EqualTo(195).Within(1));
    }

    [GameTest]
    public void The_sample_player_is_one_whom_the_game_can_read()
    {
        var folder = Application.Current.Folder + "/";
        Place(new("tool") { new PlayerDataCreator { outputPath = folder } });
        Frames(1);

        var player = JsonValue.Parse(File.ReadAllText(Path.Combine(folder, PlayerDataCreator.File)));

        // The order of the members is checked as well as their presence.
        Assert.That(player.Members.Keys.Take(3), Is.EqualTo(new[] { "id", "nickname", "time_zone" }));
        Assert.That(player["free_supply_date"]!.Content, Is.EqualTo("4/6/2020 4:18:35 PM"));
        Assert.That(player["tank"]!["1000"]!["talent"]!.To<int>(), Is.EqualTo(16));
    }

    /// <summary>The slope can be turned, the block cannot.</summary>
    [GameTest]
    public void What_can_be_turned_has_four_pictures() =>
        Assert.That(ThingPhoto.Types.Where(static type => type.StartsWith("51") || type.StartsWith("52")), Is.EqualTo(new[] { "51", "52_0", "52_1", "52_2", "52_3" }));
}
