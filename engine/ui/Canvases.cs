using System.Runtime.InteropServices;

namespace Engine.UI;

/// <summary>All canvases that are shown. It lays them out, sorts them, and knows what lies where.</summary>
public sealed class Canvases
{
    public const string DefaultLayer = "Default";

    private readonly List<Canvas> _shown = [];

    internal Canvases() { }

    /// <summary>From back to front.</summary>
    public List<string> SortingLayers { get; } = [DefaultLayer, "UI"];

    /// <summary>Those that were collected last, from back to front.</summary>
    internal List<Canvas> Sorted { get; } = [];

    /// <summary>The topmost object that catches the pointer at a point of the screen, in pixels from the lower left corner.</summary>
    /// <param name="point">Where.</param>
    /// <param name="behindScene">Among the canvases that come after the scene, or among all others.</param>
    public SceneObject? Find(Vector2 point, bool behindScene = false)
    {
        Collect();
        for (int i = Sorted.Count - 1; i >= 0; i--)
        {
            Canvas canvas = Sorted[i];
            for (int k = canvas.Pieces.Count - 1; canvas.IsBehindScene == behindScene && k >= 0; k--)
            {
                if (canvas.Pieces[k].Catches(canvas.Surface, point))
                    return canvas.Pieces[k].Graphic.Object;
            }
        }
        return null;
    }

    internal void Add(Canvas canvas) => _shown.Add(canvas);

    internal void Remove(Canvas canvas) => _shown.Remove(canvas);

    /// <summary>
    /// Lays everything out and lists what can be seen, from back to front. There is no note of what has changed, which
    /// somebody could forget to take: doing it all again costs less than a tenth of a millisecond.
    /// </summary>
    internal void Collect()
    {
        Sorted.Clear();
        // Signs in the world cannot be blurred with the scene, so they fade.
        Surroundings inWorld = Surroundings.None with { Alpha = MathF.Max(0, 1 - (Game.Current.Visuals.Softness * 1.5f)) };
        for (int i = 0; i < _shown.Count; i++)
        {
            Canvas canvas = _shown[i];
            if (!canvas.IsRoot || canvas.Object.Get<Area>() is not { } area)
                continue;
            area.Relayout();
            Sort(canvas, canvas);
            Collect(canvas.Object, canvas, canvas.IsInWorld ? inWorld : Surroundings.None);
        }
    }

    internal void Draw(Painter painter)
    {
        foreach (Canvas canvas in Sorted)
        {
            foreach (ref readonly Piece piece in CollectionsMarshal.AsSpan(canvas.Pieces))
            {
                if (piece.Surroundings.Alpha <= 0 || piece.Graphic.Color.A <= 0)
                    continue;
                painter.Enter(piece, canvas.Surface.OwnScale, canvas.Surface.Locate(piece.Area));
                try
                {
                    piece.Graphic.Draw(painter, new Rect(0, 0, piece.Area.LaidOutSize.X, piece.Area.LaidOutSize.Y));
                }
                catch (Exception exception)
                {
                    Game.Current.Log.Error(piece.Graphic.Path, exception);
                }
            }
        }
    }

    private void Collect(SceneObject target, Canvas canvas, Surroundings surroundings)
    {
        Area? area = null;
        foreach (Component component in target.Components)
        {
            switch (component)
            {
                case UI.Area found:
                    area = found;
                    break;
                case Canvas { IsEnabled: false }:
                    return;
                case Canvas { OverridesSorting: true } own when own != canvas && !own.IsRoot:
                    Sort(own, canvas.Surface);
                    canvas = own;
                    surroundings.Window = Surroundings.None.Window;
                    break;
                case Group { IsEnabled: true } group:
                    surroundings.Alpha *= group.Alpha;
                    surroundings.CatchesPointer &= group.CatchesPointer;
                    break;
            }
        }

        if (area is not null)
        {
            foreach (Component component in target.Components)
            {
                if (component is Graphic { IsEnabled: true } graphic)
                {
                    canvas.Pieces.Add(new Piece(graphic, area, surroundings));
                    graphic.Surround(ref surroundings);
                }
            }
        }
        foreach (SceneObject child in target.Children)
        {
            if (child.IsActive)
                Collect(child, canvas, surroundings);
        }
    }

    /// <summary>Equal ones stay in the order in which they were found.</summary>
    private void Sort(Canvas canvas, Canvas surface)
    {
        canvas.Surface = surface;
        canvas.Pieces.Clear();
        int place = Sorted.Count;
        while (place > 0 && IsBelow(canvas, Sorted[place - 1]))
            place--;
        Sorted.Insert(place, canvas);
    }

    private bool IsBelow(Canvas canvas, Canvas other)
    {
        if (canvas.IsBehindScene != other.IsBehindScene)
            return canvas.IsBehindScene;
        if (canvas.Surface.IsInWorld != other.Surface.IsInWorld)
            return canvas.Surface.IsInWorld;
        int layer = SortingLayers.IndexOf(canvas.SortingLayer), otherLayer = SortingLayers.IndexOf(other.SortingLayer);
        return layer != otherLayer ? layer < otherLayer : canvas.SortingOrder < other.SortingOrder;
    }
}
