using System.Runtime.InteropServices;

namespace Engine.UI;

/// <summary>All visible canvases. Lays them out, sorts them and finds the element at a point.</summary>
public sealed class Canvases
{
    public const string DefaultLayer = "Default";

    private readonly List<Canvas> _shown = [];

    internal Canvases() { }

    /// <summary>Names of the layers, from back to front.</summary>
    public List<string> SortingLayers { get; } = [DefaultLayer, "UI"];

    /// <summary>The canvases of the last collection, from back to front.</summary>
    internal List<Canvas> Sorted { get; } = [];

    /// <summary>Returns the topmost object that catches the pointer at a point of the screen, in pixels from the lower left corner.</summary>
    /// <param name="point">Point of the screen.</param>
    /// <param name="behindScene">Searches the canvases that get the pointer after the scene, instead of all others.</param>
    public SceneObject? Find(Vector2 point, bool behindScene = false)
    {
        Collect();
        for (int i = Sorted.Count - 1; i >= 0; i--)
        {
            Canvas canvas = Sorted[i];
            for (int k = canvas.Graphics.Count - 1; canvas.IsBehindScene == behindScene && k >= 0; k--)
            {
                if (canvas.Graphics[k].Catches(canvas.Surface, point))
                    return canvas.Graphics[k].Graphic.Object;
            }
        }
        return null;
    }

    internal void Add(Canvas canvas) => _shown.Add(canvas);

    internal void Remove(Canvas canvas) => _shown.Remove(canvas);

    /// <summary>
    /// Lays out all canvases and lists the visible elements, from back to front. Everything is redone each frame: it takes
    /// less than 0.1 ms, and no change can be missed.
    /// </summary>
    internal void Collect()
    {
        Sorted.Clear();
        // Canvases in the world are not blurred with the scene, so they fade out instead.
        InheritedValues inWorld = InheritedValues.None with { Alpha = MathF.Max(0, 1 - (Game.Current.Visuals.Softness * 1.5f)) };
        for (int i = 0; i < _shown.Count; i++)
        {
            Canvas canvas = _shown[i];
            if (!canvas.IsRoot || canvas.Object.Get<Area>() is not { } area)
                continue;
            area.Relayout();
            Sort(canvas, canvas);
            Collect(canvas.Object, canvas, canvas.IsInWorld ? inWorld : InheritedValues.None);
        }
    }

    internal void Draw(Painter painter)
    {
        for (int i = Math.Max(0, Sorted.FindLastIndex(static canvas => canvas.HidesOthers)); i < Sorted.Count; i++)
        {
            Canvas canvas = Sorted[i];
            foreach (ref readonly PlacedGraphic placed in CollectionsMarshal.AsSpan(canvas.Graphics))
            {
                if (placed.Inherited.Alpha <= 0 || placed.Graphic.Color.A <= 0)
                    continue;
                painter.Enter(placed, canvas.Surface.OwnScale, canvas.Surface.Locate(placed.Area));
                try
                {
                    placed.Graphic.Draw(painter, new Rect(0, 0, placed.Area.LaidOutSize.X, placed.Area.LaidOutSize.Y));
                }
                catch (Exception exception)
                {
                    Game.Current.Log.Error(placed.Graphic.Path, exception);
                }
            }
        }
    }

    private void Collect(SceneObject target, Canvas canvas, InheritedValues inherited)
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
                    inherited.Window = InheritedValues.None.Window;
                    break;
                case Group { IsEnabled: true } group:
                    inherited.Alpha *= group.Alpha;
                    inherited.CatchesPointer &= group.CatchesPointer;
                    break;
            }
        }

        if (area is not null)
        {
            foreach (Component component in target.Components)
            {
                if (component is Graphic { IsEnabled: true } graphic)
                {
                    canvas.Graphics.Add(new PlacedGraphic(graphic, area, inherited));
                    graphic.ChangeInherited(ref inherited);
                }
            }
        }
        foreach (SceneObject child in target.Children)
        {
            if (child.IsActive)
                Collect(child, canvas, inherited);
        }
    }

    /// <summary>Keeps the order of canvases with equal layer and order.</summary>
    private void Sort(Canvas canvas, Canvas surface)
    {
        canvas.Surface = surface;
        canvas.Graphics.Clear();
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
