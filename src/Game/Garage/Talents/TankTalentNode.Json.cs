namespace Game.Garage.Talents;

// Trees as designers write them: a list of nodes, each a list of its id, that of its parent, its type, its count, the currency and the price of a step, and the
// ids of its children by their sides. A node's id is its place in the list, and it stands before all that grow from it.
public sealed partial class TankTalentNode
{
    /// <summary>Becomes a node of such a list, with all that grow from it.</summary>
    /// <returns>The place after it.</returns>
    /// <exception cref="InvalidDataException">A child does not stand behind its parent, or is not its alone: the tree would have no end, or grow out of all bounds.</exception>
    public int InitByJson(JsonValue list, int index, TankType tank)
    {
        var entry = list[index];
        tankType = tank;
        (id, parentID, nodeType, count) = (entry[0].To<int>(), entry[1].To<int>(), Enum.Parse<TalentNodeType>($"{entry[2]}"), entry[3].To<int>());
        (costType, costCount) = (Enum.Parse<CurrencyType>($"{entry[4]}"), entry[5].To<int>());
        typeUnlocked = canUpgrade = TankTalentNodeController.IfTalentNodeUnlocked(tank, id);
        Object.Name = $"{nameof(TankTalentNode)}{id}";
        bg.Color = typeUnlocked || canUpgrade ? unlockedBGColor : lockedBGColor;
        (image.Color, image.Name) = (typeUnlocked ? Color.White : Color.Black, SpritePoolController.GetSprite($"{nodeType}"));
        var links = entry.Items.Count > 6 ? entry[6] : null;
        var places = Sides.Select(side => links?[side.Link]?.To<int>()).ToArray();
        foreach (var ((side, link), place) in Sides.Zip(places))
            if (place is not { } next)
                Prune(side);
            else if (next <= index || list[next][1].To<int>() != index || places.Count(other => other == next) > 1)
                throw new InvalidDataException($"Talent {id} of {tank}: its {link} {next} must stand behind it, and belong to it alone.");
            else
                Read(side, list, next, tank);
        return index + 1;
    }

    /// <summary>Numbers this node and all that grow from it, and shows what a designer wants to see.</summary>
    /// <returns>The next free number.</returns>
    public int InitDesignNode(int newID, int pID)
    {
        (id, parentID) = (newID, pID);
        image.Object.SetActive(false);
        content.Object.SetActive(true);
        content.Text = $"{id}\n{nodeType}{Localization.Get("value_label")}{count}{Localization.Get("parent_id_label")}{parentID}";
        Object.Name = $"{nameof(TankTalentNode)}{id}";
        var next = id + 1;
        foreach (var (side, _) in Sides)
        {
            Lines[side].SetActive(false);
            if (this[side] is not { } child)
                continue;
            PrepareNodePosAndLine(child, side);
            next = child.InitDesignNode(next, id);
        }
        return next;
    }

    /// <summary>Adds this node and all that grow from it to a list.</summary>
    public void WriteToJsonNode(JsonValue list)
    {
        var links = new JsonValue();
        foreach (var (side, link) in Sides)
            if (this[side] is { } child)
                links[link] = child.id;
        list.Add(JsonValue.Array(id, parentID, $"{nodeType}", count, $"{costType}", costCount, links));
        foreach (var (side, _) in Sides)
            this[side]?.WriteToJsonNode(list);
    }

    void Read(Direction side, JsonValue list, int place, TankType tank)
    {
        if (this[side] is not { } child)
            Grow(side, child = TankTalentNodeController.GetTalentNode());
        PrepareNodePosAndLine(child, side);
        child.InitByJson(list, place, tank);
    }
}
