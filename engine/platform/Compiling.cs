using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Platform;

/// <summary>A method is compiled when it is first called. The first shot of a run calls hundreds: that would be a hitch.</summary>
public static class Compiling
{
    private const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Compiles the engine and the game beforehand, except what is generic. Nothing of them runs, so any thread may do it.</summary>
    public static void Ahead(Assembly game)
    {
        foreach (Type type in typeof(Compiling).Assembly.GetTypes().Concat(game.GetTypes()).Where(type => !type.ContainsGenericParameters))
        {
            foreach (MethodBase method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All)))
            {
                if (!method.ContainsGenericParameters && method.GetMethodBody() is not null)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
            }
        }
    }
}
