namespace Orvane.Duskmere.Tutorial;

/// <summary>In an ordinary battle, leads the player to cast the first skill on a crowd. It is complete if the player casts any skill before that.</summary>
public sealed partial class UseSkillTutorial : DuskmereTutorialBase
{
    private const float CastRadius = 10, CutoutSize = 0.1f;

    private static EventManager Events => EventManager.Instance!;

    protected override ITutorialScenario GetThisScenario(TutorialCollection collection) => collection.UseSkill;

    protected override SimpleTutorialScenarioCache GetTutorialCache(TutorialCache tutorialCache) => tutorialCache.UseSkill;

    protected override void InternalDisposeResources() { }

    protected override async Task BeginScenarioInternal(CancellationToken cancellationToken)
    {
        ShopSkill skill = ProgressManager.Skills.First(item => item.Id == 0);
        if (!skill.IsEquipped())
            CancelTutorial();
        await WaitWhile(() => _sceneLoader.IsLoading);
        await WaitUntil(() => Game.Current.Scenes.Active.Name == SceneNames.Battle);
        EndWithBattle();
        AbilityManager.SkillUsed += Complete;
        _disposer.Append(() => AbilityManager.SkillUsed -= Complete);

        Vector3 crowd = await FindCrowd(cancellationToken);
        await WaitWhile(() => PauseStack.IsGamePaused);         // the controls of the pause panel would be locked too
        TutorialTarget panel = await WaitUntilTutorialTargetFound("Tutorial-Skills-Panel");
        if (panel.Object.AllInChildren<EquippedSkillButton>().Find(card => card.SkillID == skill.Id) is not { } button || !AbilityManager.HasManaFor(skill))
        {
            CancelTutorial();
            return;
        }
        Freeze();
        await LeadToCast(skill, button, crowd);

        TutorialTarget projectile = await WaitUntilTutorialTargetFound("Tutorial-Rocket-Skill-Projectile");
        await WaitWhile(() => projectile.Exists() && projectile.Object.IsActive);
    }

    private void Complete(SkillUsedEventArgs _) => CompleteTutorial();

    /// <summary>The end of the battle cancels the tutorial. A restart of the battle restarts it.</summary>
    private void EndWithBattle()
    {
        _sceneLoader.SceneLoadingRequested += OnSceneLoadingRequested;
        EventManager.OnGameEnded += CancelTutorial;
        _disposer.Append(() =>
        {
            _sceneLoader.SceneLoadingRequested -= OnSceneLoadingRequested;
            EventManager.OnGameEnded -= CancelTutorial;
        });
    }

    private void OnSceneLoadingRequested(SceneLoadingArgs args)
    {
        if (args.ToScene == SceneNames.Battle)
            RestartThisTutorial();
        else
            CancelTutorial();
    }

    /// <summary>Stops enemies and turrets until the tutorial ends. Time goes on.</summary>
    private void Freeze()
    {
        Events.PauseGame(true);
        Events.DisableGunsShooting(true);
        _disposer.Append(() =>
        {
            if (!EventManager.Instance.Exists())
                return;
            Events.PauseGame(false);
            Events.DisableGunsShooting(false);
        });
        LockSlots();
    }

    /// <summary>Points at the skill's button and then at the crowd. An aim that ends without a cast begins again at the button.</summary>
    private async Task LeadToCast(ShopSkill skill, EquippedSkillButton button, Vector3 crowd)
    {
        SceneObject target = Game.Current.Scenes.Active.Add("skills tutor temp target object]", o => o.Transform.Position = crowd);
        bool isCast = false;
        _disposer.Append(target).Append(StopWatching);
        while (!isCast)
        {
            while (!button.CastingIndicator.IsActive)
            {
                if (!AbilityManager.HasManaFor(skill))
                {
                    CancelTutorial();
                    return;
                }
                await PointOnButtonAndWaitForClick(
                    button.Card.Button, TutorialTarget.FirstOrDefaultInChildren(button.Object, "Tutorial-SkillButton-PointerTarget")?.Object, removeAllListeners: false, default);
            }

            AbilityManager.SkillUsed -= Complete;
            AbilityManager.SkillUsed += OnCast;
            AbilityManager.SkillCastValidation += IsNearCrowd;
            DisableInteractionsForAll();
            PointObject(target);
            CutoutObject(target, CutoutSize);
            await WaitUntil(() => isCast || !button.CastingIndicator.IsActive);
            StopWatching();
        }

        bool IsNearCrowd(AbilityManager.SkillCastValidationEventArgs cast)
        {
            bool isNear = Vector3.Distance(cast.CastingSkillArgs.SpotPosition.WithY(0), crowd.WithY(0)) <= CastRadius;
            if (!isNear && NotificationPanel.Instance?.ShowNotification("Aim at the marked enemies", Color.White) is { } message)
                UICutoutImage.Lift(message.Object);
            return isNear;
        }

        void OnCast(SkillUsedEventArgs _)
        {
            isCast = true;
            StopWatching();
        }

        void StopWatching()
        {
            AbilityManager.SkillUsed -= OnCast;
            AbilityManager.SkillCastValidation -= IsNearCrowd;
            HidePointer();
            HideCutout();
        }
    }
}
